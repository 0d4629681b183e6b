/*
 * Turns what the shopper picks on the search screen into the screen or shop page that opens next.
 * A suggestion or a history entry is first resolved to a kind of target, and the kind selects one
 * of the open functions. Most of them hand closeModal a callback that records the choice in the
 * history and then calls show, while redirects and category links go through whileOpen instead.
 * The typed text and its suggestions come from the store, so the handlers work with the values of
 * the latest render. History entries made by writeHistoryTerm are read back by readHistoryTerm,
 * which lets a recent search reopen the same product, category or term.
 */
import {useSelector} from 'react-redux';

import {GIFT_CARD_SKU, SEARCH_MIN_LENGTH} from '@/constants/constants';
import {openShopLink} from '@/navigation/openShopLink';
import {useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {openAddress} from '@/platform/links';
import {clearProductsListStartWithLoading} from '@/state/listing/actions';
import {addSearchTerm} from '@/state/search/actions';
import type {SearchHistoryTerm} from '@/state/search/types';
import {getSearchingKeyword, getSearchSuggestionsState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {trackViewSearchResults} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

import {readHistoryTerm, writeHistoryTerm} from './historyTerm';
import {categoryTargetOf, pageTargetOf, redirectUriOf, type Suggested} from './suggestionTargets';
import {useSearchExit} from './useSearchExit';

/**
 * Says where a search came from, for the tracking options of the listings. Products don't use it:
 * openProduct passes its own literal.
 */
type SearchType = 'free_text' | 'suggested_terms' | 'suggested_categories' | 'recent_searches';

export type SearchTargets = ReturnType<typeof useSearchTargets>;

/** What the keyboard's search key and the rows of the search screen open. */
export function useSearchTargets() {
  const dispatch = useAppDispatch();
  const searchText = useSelector(getSearchingKeyword);
  const {suggestions, answeredTerm} = useSelector(getSearchSuggestionsState);
  const {from} = useRouteParams<'SearchScreen'>() ?? {};
  const {commonEventParams} = useFirebaseEvents();
  const {whileOpen, closeModal, show} = useSearchExit();

  // Shared by terms and categories, which differ in the listing part: a term gives q, a category
  // gives categoryKey, and either is spread into the route params.
  const openListing = (
    listing: {q: string} | {categoryKey: string},
    catalogName: string,
    historyTerm: SearchHistoryTerm,
    searchType: SearchType,
  ) =>
    closeModal(() => {
      // Dispatched before show, so that the listing doesn't open on the products of an earlier
      // one.
      dispatch(clearProductsListStartWithLoading());
      dispatch(addSearchTerm(historyTerm));
      // The tracked term is what was typed, and the listing's name only if the field is empty.
      // With "tel" typed, a press on "telefon" is tracked as "tel"; a recent search pressed over
      // an empty field is tracked under its own name.
      show(ScreenRoutes.Products, {
        ...listing,
        catalogName,
        fromSearch: true,
        popToTopOnBack: true,
        trackingOptions: {searchTerm: searchText || catalogName, searchType},
      });
    });

  // The term serves as query, as title and as history entry. It is stored as the bare text, unlike
  // categories and products, which go through writeHistoryTerm.
  const openTerm = (term: string, searchType: SearchType) => openListing({q: term}, term, term, searchType);

  const openCategory = (name: string, key: string, searchType: SearchType) =>
    openListing({categoryKey: key}, name, writeHistoryTerm('category', name, key), searchType);

  // Doesn't go through openListing: resealed goods have a screen of their own, which takes no
  // catalogName, and the products listing in the store is left as it is.
  const openResealedListing = (name: string, key: string, searchType: SearchType) =>
    closeModal(() => {
      dispatch(addSearchTerm(writeHistoryTerm('resealedCategory', name, key)));
      show(ScreenRoutes.ResealedListingScreen, {
        categoryKey: key,
        fromSearch: true,
        trackingOptions: {searchTerm: searchText, searchType},
      });
    });

  const openProduct = ({name, id}: Pick<Suggested<'products'>, 'name' | 'id'>) =>
    closeModal(() => {
      dispatch(addSearchTerm(writeHistoryTerm('product', name, id)));
      // The gift card has its own screen, which gets no params. The history entry is written
      // before this check, so the card shows up among recent searches like another product.
      if (id === GIFT_CARD_SKU) {
        show(ScreenRoutes.BuyGiftCardScreen);
        return;
      }
      show(ScreenRoutes.Product, {
        productSKU: id,
        productName: name,
        fromSearch: true,
        trackingOptions: {searchTerm: searchText, searchType: 'suggested_product'},
      });
    });

  return {
    openProduct,
    openSuggestedTerm: (term: string) => openTerm(term, 'suggested_terms'),

    openSuggestedCategory(category: Suggested<'categories'>) {
      const target = categoryTargetOf(category);
      if (target.kind === 'link') {
        // A link runs in whileOpen rather than in closeModal, and no history entry is written for
        // it here.
        whileOpen(() => openShopLink(target.address));
      } else if (target.kind === 'resealedCategory') {
        openResealedListing(category.name, target.key, 'suggested_categories');
      } else {
        openCategory(category.name, target.key, 'suggested_categories');
      }
    },

    openPage: (page: Suggested<'pages'>) =>
      closeModal(() => {
        // All three kinds of page are opened from the closeModal callback, and none of them is
        // added to the history.
        const target = pageTargetOf(page);
        if (target.kind === 'link') {
          openShopLink(target.address);
        } else if (target.kind === 'brand') {
          show(ScreenRoutes.BrandsScreen, {selectedBrand: target.slug});
        } else {
          openAddress(target.address);
        }
      }),

    onPressTerm(term: SearchHistoryTerm) {
      const target = readHistoryTerm(term);
      if (target.kind === 'product') {
        // For a product the key in the history entry is the id that openProduct stored, so the
        // gift card is recognised here too.
        openProduct({name: target.name, id: target.key});
      } else if (target.kind === 'category') {
        openCategory(target.name, target.key, 'recent_searches');
      } else if (target.kind === 'resealedCategory') {
        openResealedListing(target.name, target.key, 'recent_searches');
      } else {
        // What is left is a plain term, whose name is the searched text itself.
        openTerm(target.name, 'recent_searches');
      }
    },

    openSearchConditions: () =>
      closeModal(() => {
        // Sent before the next screen is shown. Suggestions without a product list count as 0
        // results.
        trackViewSearchResults(
          {
            searchTerm: searchText,
            noOfReturnedResults: suggestions.products?.length ?? 0,
            searchType: 'suggested_terms',
          },
          commonEventParams(undefined, from ?? 'search'),
        );
        show(ScreenRoutes.TermsAndConditions);
      }),

    /** The keyboard's search key. */
    submitSearch() {
      // Spaces at the ends don't count towards the minimum: if it is 3, "ab " is ignored. The term
      // that is then searched keeps its spaces.
      if (searchText.trim().length < SEARCH_MIN_LENGTH) {
        return;
      }
      // The suggestions may still be those for an earlier text.
      const redirectUri = answeredTerm === searchText ? redirectUriOf(suggestions) : undefined;
      // A redirect is followed only if the answer belongs to exactly this text. With suggestions
      // for "tele" and "telefon" in the field, the search opens the listing for "telefon".
      if (redirectUri) {
        whileOpen(() => openShopLink(redirectUri));
      } else {
        openTerm(searchText, 'free_text');
      }
    },
  };
}
