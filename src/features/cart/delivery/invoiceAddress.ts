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

/** Makes an address the one on the invoice, here and in the cart. */
export function updateCartBillingMethod(address: CustomerAddress | null | undefined) {
  if (namesPlace(address)) {
    const billing = {...plainAddress(address), address_type: AddressTypeEnum.billing_address} as const;
    store.dispatch(updateBillingAddress(billing));
    store.dispatch(updateCartBilling(billing));
  }
}

/** An invoice address to begin with: what was confirmed stays, then the cart's, then the saved one for invoices. */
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
 * For a checkout that asks for the invoice's address after the delivery's. One that the cart has already, and that isn't
 * where the goods go, was chosen on an earlier visit and stays.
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

/** For the button below the invoice's address. True: the shop has it, and the payment can be chosen. */
export async function confirmBilling(): Promise<boolean> {
  const {address} = presentChoices().billingMethod;
  if (!namesPlace(address)) {
    return false;
  }
  const cart = await setBillingAddressApi(address);
  await getPaymentMethods();
  // Another address, or another customer, may have taken its place.
  const isStillChosen = presentChoices().billingMethod.address === address;
  if (isStillChosen && namesPlace(cart?.billing_address)) {
    store.dispatch(updateBillingAddress(cart.billing_address));
  }
  return cart !== undefined;
}

/** The invoice goes where the goods go, until the shopper has chosen an address for it. */
export function billWhereDelivered() {
  const {type, address: billed} = presentChoices().billingMethod;
  const {address} = presentDelivery();
  if (type === 'same' || !namesPlace(billed)) {
    updateCartBillingMethod(address && {...address, same_as_shipping: true});
  }
}
