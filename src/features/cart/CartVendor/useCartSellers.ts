import {useSelector} from 'react-redux';

import {useRequest} from '@/features/requests/useRequest';
import {Services} from '@/gateway/services/Services';
import type {Cart} from '@/models/cart';
import type {Seller} from '@/models/catalogue';
import {getCartInfoState} from '@/state/selectors';

import {linesOf, packsOf} from '../model/cartContents';
import {getVendorIdsFromCart} from '../model/vendorGroups';

const SELLERS_FRESH_FOR = 5 * 60_000; // ms

/** Built from a cart line, so that its products are shown even when the seller request has failed. */
function sellerInCart(cart: Cart | null, id: number): Seller {
  const lines = [...linesOf(cart), ...packsOf(cart).flatMap(({products}) => products)];
  return {id, name: lines.find(({seller_id}) => seller_id === id)?.seller_name ?? '', url_key: ''};
}

/** The sellers in the cart, in the order of its lines. */
export function useCartSellers(): Seller[] {
  const cartInfo = useSelector(getCartInfoState);
  const sellerIds = getVendorIdsFromCart(cartInfo);
  const {data: knownSellers} = useRequest(
    ['sellers', ...sellerIds],
    async () => (await Services.vendorsService.getVendorsInfo(sellerIds)).data.sellers,
    {isPublic: true, isEnabled: sellerIds.length > 0, freshFor: SELLERS_FRESH_FOR},
  );
  return sellerIds.map(
    id => knownSellers?.find(seller => seller.id === id) ?? sellerInCart(cartInfo.cart, id),
  );
}
