import type {Customer} from '@/models/customer';
import {getAuthInfoState} from '@/state/selectors';
import {updateUserInformation} from '@/state/session/actions';
import {store} from '@/state/store';

/**
 * Takes over what the backend has confirmed about a customer. All else stays as it is at this moment, and whoever has
 * signed in meanwhile is left alone.
 */
export function changeCustomer(id: Customer['id'] | undefined, change: Partial<Customer>) {
  const information = getAuthInfoState(store.getState());
  if (information && information.customer.id === id) {
    store.dispatch(updateUserInformation({...information, customer: {...information.customer, ...change}}));
  }
}
