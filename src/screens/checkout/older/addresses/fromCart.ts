import type {Cart} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';

/** An address of the cart, ready to be posted again: with the cart's e-mail, and not saved to the account twice. */
export const fromCart = (address: CustomerAddress, {email}: Cart): CustomerAddress => ({
  ...address,
  ...(email && {email}),
  saveAddress: false,
});
