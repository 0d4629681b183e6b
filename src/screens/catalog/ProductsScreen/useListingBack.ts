import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {useDispatch} from 'react-redux';

import {navigateTo} from '@/navigation/navigate';
import {type ProductsScreenParams, useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {hardwareBack} from '@/platform/hardwareBack';
import {clearProductsListStart} from '@/state/listing/actions';

/**
 * Going back takes back what the shopper has chosen for the listing, one step at a time, and then leaves it.
 * The device's back is handled here; the header's back button gets the action.
 */
export function useListingBack(
  {fromListing, fromPromotions, onGoBack, popToTopOnBack}: ProductsScreenParams,
  undoChoice: () => boolean,
) {
  const navigation = useAppNavigation();
  const dispatch = useDispatch();
  const isFocused = useIsFocused();

  const goBack = (close: () => void) => {
    if (undoChoice()) {
      return;
    }
    if (fromListing) {
      dispatch(clearProductsListStart());
      onGoBack?.();
      navigation.goBack();
    } else if (fromPromotions) {
      navigateTo(ScreenRoutes.PromotionsScreen);
    } else {
      close();
    }
  };

  const handleHardwareBack = useEffectEvent(() => {
    goBack(popToTopOnBack ? navigation.popToTop : navigation.goBack);
    return true;
  });
  useEffect(() => (isFocused ? hardwareBack.subscribe(() => handleHardwareBack()) : undefined), [isFocused]);

  return () => goBack(navigation.goBack);
}
