import type {CustomerAddress} from '@/models/customer';
import {getConsultantModeCustomer} from '@/state/selectors';
import {store} from '@/state/store';
import {isSameAddress} from '@/utils/cart';

import {currentChoices} from '@/features/cart/model/currentCart';

/**
 * An address that the cart holds. The cart of a consultant may have it from the client before, so there it counts only
 * when the present client has it saved or was just given it.
 */
export function addressOfCart(
  address: CustomerAddress | null | undefined,
): CustomerAddress | null | undefined {
  const client = getConsultantModeCustomer(store.getState());
  const {deliveryMethod, billingMethod} = currentChoices();
  const isOfClient = (known: CustomerAddress | null) => known && address && isSameAddress(known, address);
  return !client || [deliveryMethod.address, billingMethod.address, ...client.addresses].some(isOfClient)
    ? address
    : undefined;
}
