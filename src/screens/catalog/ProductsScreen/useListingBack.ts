import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {navigateTo, skipToTop} from '@/navigation/navigate';
import {type ProductsScreenParams, useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {hardwareBack} from '@/platform/hardwareBack';
import {clearProductsListStart} from '@/state/listing/actions';
import {useAppDispatch} from '@/state/storeHooks';

/**
 * Going back takes back what the shopper has chosen for the listing, one step at a time, and then leaves it.
 * The device's back is handled here; the header's back button gets the action.
 */
export function useListingBack(
  {fromListing, fromPromotions, onGoBack, popToTopOnBack}: ProductsScreenParams,
  undoChoice: () => boolean,
) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();

  /** Answers whether that was all. If not, the listing is still to be left. */
  const takeBack = (): boolean => {
    if (undoChoice()) {
      return true;
    }
    if (fromListing) {
      dispatch(clearProductsListStart());
      // A link may bring a text under this name.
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

  const handleHardwareBack = useEffectEvent(
    () => takeBack() || (Boolean(popToTopOnBack) && !fromListing && skipToTop(navigation)),
  );
  useEffect(() => (isFocused ? hardwareBack.subscribe(() => handleHardwareBack()) : undefined), [isFocused]);

  return () => {
    if (!takeBack()) {
      navigation.goBack();
    }
  };
}
