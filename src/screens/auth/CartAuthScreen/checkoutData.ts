import {loadAddresses} from '@/features/addresses/addressRequests';
import {currentCart} from '@/features/cart/model/currentCart';
import {setDeliveryAddress} from '@/features/checkout/delivery/setDeliveryAddress';
import type {Cart} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import {hasStoredToken} from '@/state/cart/cartToken';
import {inTime} from '@/state/cart/changeCart';
import {readCart} from '@/state/cart/readCart';

/** Loads the saved addresses. Call it before `getCart`, which may preselect one of them. */
export async function getUserAddresses(): Promise<CustomerAddress[] | undefined> {
  try {
    return await inTime<CustomerAddress[] | undefined>(loadAddresses(), () => undefined);
  } catch {
    return undefined;
  }
}

/** Pauses before each retry, in ms. */
const PAUSES = [500, 2000];

async function readCartWithRetries() {
  for (const pause of PAUSES) {
    try {
      await readCart();
      return;
    } catch {
      await new Promise(resolve => setTimeout(resolve, pause));
    }
  }
  await readCart();
}

/**
 * Loads the cart and initialises the checkout's delivery from it. A failed request is repeated, because after a sign-in
 * the customer has another cart than the guest had. Resolves with undefined if it fails again.
 */
export async function getCart(): Promise<Cart | null | undefined> {
  if (!(await hasStoredToken())) {
    return undefined;
  }
  try {
    await inTime(readCartWithRetries(), () => Promise.reject(new Error('The cart came too late')));
  } catch {
    return undefined;
  }
  setDeliveryAddress();
  return currentCart();
}
