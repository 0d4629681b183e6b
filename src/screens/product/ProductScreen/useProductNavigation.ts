import type {ResealedOffer} from '@/models/product';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

import {detailsRoutes, type DetailsEntry} from './detailsMenu';

/** Opens other screens. Ignores the second tap of a double tap, because the page isn't focused any more. */
export function useProductNavigation(productSKU: string, resealedOffers: readonly ResealedOffer[]) {
  const navigation = useAppNavigation();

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
      ifInFront(() =>
        navigation.navigate(ScreenRoutes.SelectStoreScreen, {
          product_sku: productSKU,
          // The page may show one of the product's open-box units.
          resealed_code: resealedOffers.find(({sku}) => sku === productSKU)?.resealed_code,
        }),
      ),
  };
}
