import type {Cart} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';

/** An address of the cart, to be sent again: it has the cart's e-mail and is in the account by now, if it should be. */
export const fromCart = (address: CustomerAddress, {email}: Cart): CustomerAddress => ({
  ...address,
  ...(email && {email}),
  saveAddress: false,
});
