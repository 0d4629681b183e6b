import {useSelector} from 'react-redux';

import {getCartInfoState} from '@/state/selectors';

import {useCartSellers} from './useCartSellers';
import {getCartInfoGroupedByVendor} from '../model/vendorGroups';

/** The cart by seller, in it by delivery. The checkout's delivery step needs the delivery services as well. */
export function useCartVendors(withShippingServices = false) {
  const cartInfo = useSelector(getCartInfoState);
  const sellers = useCartSellers();
  return {
    sellerIds: sellers.map(({id}) => id),
    groups: getCartInfoGroupedByVendor(cartInfo, sellers, withShippingServices),
  };
}
