import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import type {OfferSeller} from '@/models/product';
import {addReservationProductSku} from '@/state/reservation/actions';
import {useAppDispatch} from '@/state/storeHooks';

import {detailsRoutes, type DetailsEntry} from './detailsMenu';

/** Opens other screens. Ignores the second tap of a double tap, because the page isn't focused any more. */
export function useProductNavigation(productSKU: string, sellerInfo: OfferSeller | undefined) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();

  const ifInFront = (open: () => void) => {
    if (navigation.isFocused()) {
      open();
    }
  };

  return {
    openDetails: ({description}: DetailsEntry) =>
      ifInFront(() =>
        navigation.push(detailsRoutes[description], {name: description, productSKU, isPrepay: false}),
      ),

    openBuyBack: () => ifInFront(() => navigation.navigate(ScreenRoutes.BuyBackScreen)),

    reserve: () =>
      ifInFront(() => {
        dispatch(addReservationProductSku(productSKU));
        navigation.navigate(ScreenRoutes.SelectStoreScreen, {sellerInfo});
      }),
  };
}
