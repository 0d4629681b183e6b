import type {Customer} from '@/models/customer';
import {getAuthInfoState} from '@/state/selectors';
import {updateUserInformation} from '@/state/session/actions';
import {store} from '@/state/store';

/**
 * Applies confirmed changes to the customer's record in the store. Does nothing if another customer has signed in since
 * the request was sent.
 */
export function changeCustomer(id: Customer['id'] | undefined, change: Partial<Customer>) {
  const information = getAuthInfoState(store.getState());
  if (information && information.customer.id === id) {
    store.dispatch(updateUserInformation({...information, customer: {...information.customer, ...change}}));
  }
}
