import {useSelector} from 'react-redux';

import {getCartInfoState} from '@/state/selectors';

import {useCartSellers} from './useCartSellers';
import {getCartInfoGroupedByVendor} from '../model/vendorGroups';

/** The cart grouped by seller and delivery, including the delivery services for the checkout. */
export function useCartVendors(withShippingServices = false) {
  const cartInfo = useSelector(getCartInfoState);
  const sellers = useCartSellers();
  return {
    sellerIds: sellers.map(({id}) => id),
    groups: getCartInfoGroupedByVendor(cartInfo, sellers, withShippingServices),
  };
}
