import {currentChoices} from '@/features/cart/model/currentCart';
import type {CustomerAddress} from '@/models/customer';
import {getConsultantModeCustomer} from '@/state/selectors';
import {store} from '@/state/store';
import {isSameAddress} from '@/utils/cart';

/**
 * Filters an address of the cart. A consultant's cart may still contain the previous client's address, so there it is
 * used only if the present client has saved it or it was selected for this client.
 */
export function addressOfCart(
  address: CustomerAddress | null | undefined,
): CustomerAddress | null | undefined {
  const client = getConsultantModeCustomer(store.getState());
  const {deliveryMethod, billingMethod} = currentChoices();
  const known = [
    deliveryMethod.address,
    deliveryMethod.reserveInStoreOptions?.address,
    billingMethod.address,
  ];
  const isOfClient = (other: CustomerAddress | null | undefined) =>
    other && address && isSameAddress(other, address);
  return !client || [...known, ...client.addresses].some(isOfClient) ? address : undefined;
}
