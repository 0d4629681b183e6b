import {useSelector} from 'react-redux';

import {useSellers} from '@/features/sellers/useSellers';
import type {Cart} from '@/models/cart';
import type {Seller} from '@/models/catalogue';
import {getCartInfoState} from '@/state/selectors';

import {linesOf, packsOf} from '../model/cartContents';
import {getVendorIdsFromCart} from '../model/vendorGroups';

/** Built from a cart line, so that its products are shown even when the seller request has failed. */
function sellerInCart(cart: Cart | null, id: number): Seller {
  const lines = [...linesOf(cart), ...packsOf(cart).flatMap(({products}) => products)];
  return {id, name: lines.find(({seller_id}) => seller_id === id)?.seller_name ?? '', url_key: ''};
}

/** The sellers in the cart, in the order of its lines. */
export function useCartSellers(): Seller[] {
  const cartInfo = useSelector(getCartInfoState);
  const sellerIds = getVendorIdsFromCart(cartInfo);
  const {data: knownSellers} = useSellers(sellerIds);
  return sellerIds.map(
    id => knownSellers?.find(seller => seller.id === id) ?? sellerInCart(cartInfo.cart, id),
  );
}
