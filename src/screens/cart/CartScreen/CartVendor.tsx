import {CartDelivery} from '@/features/cart/CartVendor/CartDelivery';
import {SellerGroups} from '@/features/cart/CartVendor/SellerGroups';

/** Everything in the cart, by seller. */
export const CartVendor = () => (
  <SellerGroups renderDelivery={delivery => <CartDelivery delivery={delivery} />} />
);
