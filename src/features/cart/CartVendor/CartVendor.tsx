import {CartDelivery} from './CartDelivery';
import {SellerGroups} from './SellerGroups';

/** Everything in the cart, by seller. */
export const CartVendor = () => (
  <SellerGroups renderDelivery={delivery => <CartDelivery delivery={delivery} />} />
);
