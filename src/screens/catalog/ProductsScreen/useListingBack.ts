import {useBackPress} from '@/components/Screen/useBackPress';
import {navigateTo, skipToTop} from '@/navigation/navigate';
import {type ProductsScreenParams, useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {clearProductsListStart} from '@/state/listing/actions';
import {useAppDispatch} from '@/state/storeHooks';

/**
 * Back first undoes the shopper's filters and order, one step per press, and then leaves the listing. The device's Back
 * is handled here; the returned function is for the header's button.
 */
export function useListingBack(
  {fromListing, fromPromotions, onGoBack, popToTopOnBack}: ProductsScreenParams,
  undoChoice: () => boolean,
) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();

  /** Returns whether the press was used; otherwise the screen still has to close. */
  const handleBack = (): boolean => {
    if (undoChoice()) {
      return true;
    }
    if (fromListing) {
      dispatch(clearProductsListStart());
      // In a link's address a parameter of this name is a string.
      if (typeof onGoBack === 'function') {
        onGoBack();
      }
      return false;
    }
    if (fromPromotions) {
      navigateTo(ScreenRoutes.PromotionsScreen);
    }
    return Boolean(fromPromotions);
  };

  useBackPress(() => handleBack() || (Boolean(popToTopOnBack) && !fromListing && skipToTop(navigation)));

  return () => {
    if (!handleBack()) {
      navigation.goBack();
    }
  };
}
