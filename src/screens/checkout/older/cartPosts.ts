import {AddressTypeEnum} from '@/constants/enums';
import {loadAddresses} from '@/features/addresses/addressRequests';
import {currentCart, currentChoices} from '@/features/cart/model/currentCart';
import {setBillingAddressApi, setPaymentApi, setShippingAddressApi} from '@/features/checkout/checkoutPosts';
import type {CustomerAddress} from '@/models/customer';
import {getAddressesStart} from '@/state/addresses/actions';
import {inTime} from '@/state/cart/changeCart';
import {getAuthInfoState} from '@/state/selectors';
import {store} from '@/state/store';
import {isSameRecord} from '@/utils/cart';

import {createDefaultInStorePaymentMethod, filterInStoreDeliveryPaymentMethods} from './payment/olderPayment';

// These functions resolve with whether all posts succeeded. Failures have been shown by then.

/** A posted address may have been saved to the account. */
function readSavedAddresses() {
  if (getAuthInfoState(store.getState())) {
    store.dispatch(getAddressesStart());
  }
}

/** Saved addresses may have another e-mail than the cart. */
const withEmailOfCart = (address: CustomerAddress): CustomerAddress =>
  address.email ? {...address, email: currentCart()?.email} : address;

let lastSent: CustomerAddress | undefined;

/** The account has a repeated address already if only the answer to the first try was lost. */
async function savedOnce(address: CustomerAddress): Promise<CustomerAddress> {
  const isRepeated = isSameRecord(lastSent, address);
  lastSent = address;
  if (!address.saveAddress || !isRepeated) {
    return address;
  }
  const saved = await inTime<CustomerAddress[]>(loadAddresses(), () => [], 5000).catch(() => []);
  return saved.some(known => isSameRecord(known, address)) ? {...address, saveAddress: false} : address;
}

/** Posts the billing address, and also as the delivery address where both are the same. */
export async function postBilling(address: CustomerAddress): Promise<boolean> {
  const {shipping_address, planned_shipping} = currentCart() ?? {};
  const billing = await savedOnce(withEmailOfCart(address));
  const cart = await setBillingAddressApi(billing);
  if (!cart) {
    return false;
  }
  const delivery_date = planned_shipping?.delivery_date;
  const isComplete =
    shipping_address?.same_as_shipping !== true ||
    (await setShippingAddressApi({
      ...billing,
      address_type: AddressTypeEnum.delivery_address,
      same_as_shipping: true,
      saveAddress: false,
      ...(delivery_date && {delivery_date}),
    })) !== undefined;
  readSavedAddresses();
  return isComplete;
}

/** The payment method to switch to when the cart's own can't be used for a delivery to a store. */
function paymentInStore({store_location_id}: CustomerAddress) {
  const {payment_method, billing_address} = currentCart() ?? {};
  const methods = currentChoices().allPaymentMethods;
  const isPayable = filterInStoreDeliveryPaymentMethods(methods).some(
    ({code}) => code === payment_method?.payment_code,
  );
  return store_location_id && payment_method?.payment_code && !isPayable
    ? createDefaultInStorePaymentMethod(methods, billing_address?.customer_type)
    : null;
}

/** Posts the delivery address. `onPaymentChanged` is called when the payment method had to be replaced. */
export async function postDelivery(
  address: CustomerAddress,
  onPaymentChanged?: () => void,
): Promise<boolean> {
  const payment = paymentInStore(address);
  if (payment && !(await setPaymentApi(payment))) {
    return false;
  }
  const cart = await setShippingAddressApi(await savedOnce(withEmailOfCart(address)));
  if (payment) {
    onPaymentChanged?.();
  }
  readSavedAddresses();
  return cart !== undefined;
}
