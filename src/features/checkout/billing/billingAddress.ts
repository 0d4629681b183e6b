import {AddressTypeEnum} from '@/constants/enums';
import {currentCart, currentChoices} from '@/features/cart/model/currentCart';
import type {CustomerAddress} from '@/models/customer';
import {updateCartBilling} from '@/state/cart/actions';
import {updateBillingAddress, updateBillingType} from '@/state/cartSelection/actions';
import {getAddressesState} from '@/state/selectors';
import {store} from '@/state/store';
import {isSameRecord} from '@/utils/cart';

import {setBillingAddressApi} from '../checkoutPosts';
import {addressOfCart} from '../delivery/addressOfCart';
import {asSavedNow} from '../delivery/asSavedNow';
import {hasPlace, plainAddress} from '../delivery/cartAddress';
import {currentDelivery} from '../delivery/chosenDelivery';
import {getPaymentMethods} from '../payment/paymentMethods';

/** Sets the billing address in the store and in the cart. */
export function updateCartBillingMethod(address: CustomerAddress | null | undefined) {
  if (hasPlace(address)) {
    const billing = {...plainAddress(address), address_type: AddressTypeEnum.billing_address} as const;
    store.dispatch(updateBillingAddress(billing));
    store.dispatch(updateCartBilling(billing));
  }
}

/** The initial billing address: the confirmed one, else the cart's, else the customer's default. */
export function presetBillingAddress() {
  const {address: chosen} = currentChoices().billingMethod;
  if (hasPlace(chosen) && asSavedNow(chosen) === chosen) {
    return;
  }
  const ofCart = asSavedNow(hasPlace(chosen) ? chosen : addressOfCart(currentCart()?.billing_address));
  const saved = getAddressesState(store.getState()).find(
    address => address.country_code === 'RO' && address.default_billing,
  );
  updateCartBillingMethod(hasPlace(ofCart) ? ofCart : saved);
}

/**
 * For a checkout with a separate billing step. A billing address in the cart that differs from the delivery address was
 * chosen on an earlier visit, and is kept.
 */
export function keepBillingAddress() {
  const {billing_address, shipping_address} = currentCart() ?? {};
  const ofCart = addressOfCart(billing_address);
  const isNew = !hasPlace(currentChoices().billingMethod.address);
  if (isNew && hasPlace(ofCart) && !isSameRecord(ofCart, shipping_address)) {
    store.dispatch(updateBillingAddress(ofCart));
    store.dispatch(updateBillingType('another'));
  }
}

/** Saves the billing address when the shopper continues. Resolves with whether it succeeded. */
export async function confirmBilling(): Promise<boolean> {
  const {address} = currentChoices().billingMethod;
  if (!hasPlace(address)) {
    return false;
  }
  const cart = await setBillingAddressApi(address);
  await getPaymentMethods();
  // The address or the customer may have changed while the request was pending.
  const isStillChosen = currentChoices().billingMethod.address === address;
  if (isStillChosen && hasPlace(cart?.billing_address)) {
    store.dispatch(updateBillingAddress(cart.billing_address));
  }
  return cart !== undefined;
}

/** Until a billing address is chosen, it follows the delivery address. */
export function billToDeliveryAddress() {
  const {type, address: billed} = currentChoices().billingMethod;
  const {address} = currentDelivery();
  if (type === 'same' || !hasPlace(billed)) {
    updateCartBillingMethod(address && {...address, same_as_shipping: true});
  }
}
