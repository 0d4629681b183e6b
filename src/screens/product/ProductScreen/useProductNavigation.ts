import {toast} from '@/components/Toast/toast';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {shareText} from '@/platform/share';
import type {ProductInfoEntry} from '@/state/product/types';
import {addReservationProductSku} from '@/state/reservation/actions';
import {useAppDispatch} from '@/state/storeHooks';
import {getPageURL} from '@/utils/webAddresses';

import {detailsRoutes, type DetailsEntry} from './detailsMenu';

/** Where the page leads. Of two quick taps the second finds the page left, and does nothing. */
export function useProductNavigation(productSKU: string, entry: ProductInfoEntry | undefined) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const product = entry?.product;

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
        navigation.navigate(ScreenRoutes.SelectStoreScreen, {
          sellerInfo: (product?.offers?.[product.mainOffer ?? 0] ?? product?.offers?.[0])?.seller,
        });
      }),

    share: async () => {
      const urlKey = entry?.breadcrumbs?.at(-1)?.url_key ?? product?.url_key;
      if (!product || !urlKey) {
        return;
      }
      const link = getPageURL(`/${urlKey}/cpd/${product.sku}/`);
      try {
        if ((await shareText(`${product.name}\n\n${link}`)) === 'copied') {
          toast.show({type: 'success', text1: 'Linkul a fost copiat'});
        }
      } catch (error) {
        console.warn('The product could not be shared', error);
      }
    },
  };
}
