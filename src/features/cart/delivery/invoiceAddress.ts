import {AddressTypeEnum} from '@/constants/enums';
import type {CustomerAddress} from '@/models/customer';
import {updateCartBilling} from '@/state/cart/actions';
import {updateBillingAddress, updateBillingType} from '@/state/cartSelection/actions';
import {getAddressesState} from '@/state/selectors';
import {store} from '@/state/store';
import {isSameAddress} from '@/utils/cart';

import {namesPlace, plainAddress} from './cartAddress';
import {setBillingAddressApi} from '../order/checkoutPosts';
import {addressOfCart} from './clientAddress';
import {presentDelivery} from './confirmDelivery';
import {getPaymentMethods} from '../payment/paymentMethods';
import {presentCart, presentChoices} from '../model/presentCart';

/** Sets the billing address in the store and in the cart. */
export function updateCartBillingMethod(address: CustomerAddress | null | undefined) {
  if (namesPlace(address)) {
    const billing = {...plainAddress(address), address_type: AddressTypeEnum.billing_address} as const;
    store.dispatch(updateBillingAddress(billing));
    store.dispatch(updateCartBilling(billing));
  }
}

/** The initial billing address: the confirmed one, else the cart's, else the customer's default. */
export function presetBillingAddress() {
  if (namesPlace(presentChoices().billingMethod.address)) {
    return;
  }
  const ofCart = addressOfCart(presentCart()?.billing_address);
  const saved = getAddressesState(store.getState()).find(
    address => address.country_code === 'RO' && address.default_billing,
  );
  updateCartBillingMethod(namesPlace(ofCart) ? ofCart : saved);
}

/**
 * For a checkout with a separate billing step. A billing address in the cart that differs from the delivery address was
 * chosen on an earlier visit, and is kept.
 */
export function keepBillingAddress() {
  const {billing_address, shipping_address} = presentCart() ?? {};
  const ofCart = addressOfCart(billing_address);
  const isNew = !namesPlace(presentChoices().billingMethod.address);
  if (isNew && namesPlace(ofCart) && !isSameAddress(ofCart, shipping_address)) {
    store.dispatch(updateBillingAddress(ofCart));
    store.dispatch(updateBillingType('another'));
  }
}

/** Saves the billing address when the shopper continues. Resolves with whether it succeeded. */
export async function confirmBilling(): Promise<boolean> {
  const {address} = presentChoices().billingMethod;
  if (!namesPlace(address)) {
    return false;
  }
  const cart = await setBillingAddressApi(address);
  await getPaymentMethods();
  // The address or the customer may have changed while the request was pending.
  const isStillChosen = presentChoices().billingMethod.address === address;
  if (isStillChosen && namesPlace(cart?.billing_address)) {
    store.dispatch(updateBillingAddress(cart.billing_address));
  }
  return cart !== undefined;
}

/** Until a billing address is chosen, it follows the delivery address. */
export function billWhereDelivered() {
  const {type, address: billed} = presentChoices().billingMethod;
  const {address} = presentDelivery();
  if (type === 'same' || !namesPlace(billed)) {
    updateCartBillingMethod(address && {...address, same_as_shipping: true});
  }
}
