/*
 * Explains that a search found nothing, or shows an error text in its place, and offers two
 * product sliders below. The products and the loading flag come from the store; this component
 * only reads them and dispatches nothing. Skeletons stand in for both sliders while the flag is
 * set. A tap on a card opens the product's page and reports the click, with a separate handler for
 * each slider because they report different data.
 */
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {SkeletonOffers} from '@/components/SkeletonOffers/SkeletonOffers';
import {t} from '@/i18n';
import type {ProductListItem} from '@/models/catalogue';
import {useAppNavigation} from '@/navigation/routeParams';
import {getHomeFeedLoading, getProductFeeds} from '@/state/selectors';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, EXTRA_LARGE_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {trackProductClick} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

import {OffersSlider} from './OffersSlider';

interface NoResultsProps {
  /**
   * When it is empty, the quoted keyword is left out of the message and the two parts of the
   * sentence follow each other.
   */
  searchingKeyword?: string;
  /** Replaces the text about the search. */
  errorMessage?: string;
}

/** Shown for a search without results, with the shop's best offers. */
export function NoResults({searchingKeyword = '', errorMessage = ''}: NoResultsProps) {
  const {roles} = useTheme();
  const navigation = useAppNavigation();
  const {commonEventParams} = useFirebaseEvents();
  const {promoted, discounted} = useSelector(getProductFeeds);
  const isFeedLoading = useSelector(getHomeFeedLoading);

  // Ignores the second tap of a double tap, because the screen isn't focused any more.
  const openTopOffer = (product: ProductListItem, index: number) => {
    // This check stands before both the navigation and the report, so an ignored tap isn't counted
    // as a click either.
    if (!navigation.isFocused()) {
      return;
    }
    // Push adds a new product page to the stack even if another one is already there, so going
    // back returns here.
    navigation.push('ProductScreen', {productSKU: product.sku, productName: product.name});
    const place = commonEventParams('no results search', 'top offers');
    trackProductClick(product, {source: 'daily_deals', index}, place);
  };
  // Not interchangeable with the handler above: source, place and index are reported differently,
  // and the page is opened without a product name.
  const openPromotion = (product: ProductListItem, index: number) => {
    if (!navigation.isFocused()) {
      return;
    }
    const place = commonEventParams('top oferte', 'product lists');
    // The position is reported counting from 1, so index 0 goes out as 1.
    trackProductClick(product, {source: 'top oferte', index: index + 1}, place);
    navigation.push('ProductScreen', {productSKU: product.sku});
  };

  // An empty error message falls through to the search text. For the keyword "tv" that is the
  // first part, "tv" in quotes and bold, then the second part; the spaces between them come from
  // the template strings.
  return (
    <View style={styles.column}>
      <View style={styles.picture}>
        <Icons.Empty />
      </View>
      <Text style={[styles.message, {color: roles.text}]}>
        {errorMessage || (
          <>
            {`${t('searchSuggestions:noResultsFirstPart')} `}
            {!!searchingKeyword && <Text style={styles.keyword}>{`"${searchingKeyword}" `}</Text>}
            {t('searchSuggestions:noResultsSecondPart')}
          </>
        )}
      </Text>
      {isFeedLoading ? (
        <>
          <SkeletonOffers />
          <SkeletonOffers />
        </>
      ) : (
        <>
          <OffersSlider title={t('home:topOffers')} products={promoted} onPressProduct={openTopOffer} />
          <OffersSlider title={t('home:promotions')} products={discounted} onPressProduct={openPromotion} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {paddingTop: EXTRA_LARGE_SIZE, paddingBottom: 50},
  picture: {alignItems: 'center'},
  message: {
    marginTop: MEDIUM_SIZE,
    marginHorizontal: DEFAULT_SIZE,
    fontFamily: fonts.regularFont,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
  },
  keyword: {fontFamily: fonts.boldFont},
});
