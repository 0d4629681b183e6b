import {loadAddresses} from '@/features/addresses/addressRequests';
import type {Cart} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import {hasStoredToken} from '@/state/cart/cartToken';
import {readCart} from '@/state/cart/readCart';
import {loadingFinish} from '@/state/general/actions';
import {store} from '@/state/store';

import {setDeliveryAddress} from './delivery/setDeliveryAddress';
import {currentCart} from '@/features/cart/model/currentCart';

/** Loads the saved addresses. Call it before `getCart`, which may preselect one of them. */
export async function getUserAddresses(): Promise<CustomerAddress[] | undefined> {
  try {
    return await loadAddresses();
  } catch {
    return undefined;
  }
}

/** Loads the cart and initialises the checkout's delivery from it. */
export async function getCart(): Promise<Cart | undefined> {
  if (!(await hasStoredToken())) {
    return undefined;
  }
  try {
    await readCart();
  } catch {
    return undefined;
  }
  store.dispatch(loadingFinish());
  setDeliveryAddress();
  return currentCart() ?? undefined;
}
