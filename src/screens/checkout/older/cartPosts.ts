import {AddressTypeEnum} from '@/constants/enums';
import {
  setBillingAddressApi,
  setPaymentApi,
  setShippingAddressApi,
} from '@/features/cart/order/checkoutPosts';
import {currentCart, currentChoices} from '@/features/cart/model/currentCart';
import type {CustomerAddress} from '@/models/customer';
import {getAddressesStart} from '@/state/addresses/actions';
import {getAuthInfoState} from '@/state/selectors';
import {store} from '@/state/store';

import {createDefaultInStorePaymentMethod, filterInStoreDeliveryPaymentMethods} from './payment/olderPayment';

// Each answers whether the shop has everything. A refusal has told the shopper why.

/** The shop may have saved a new address to the account. */
function readSavedAddresses() {
  if (getAuthInfoState(store.getState())) {
    store.dispatch(getAddressesStart());
  }
}

/** The cart has one e-mail, whatever an address was saved with. */
const withEmailOfCart = (address: CustomerAddress): CustomerAddress =>
  address.email ? {...address, email: currentCart()?.email} : address;

/** Sends the invoice's address, and once more for the goods that go to the same one. */
export async function postBilling(address: CustomerAddress): Promise<boolean> {
  const {shipping_address, planned_shipping} = currentCart() ?? {};
  const billing = withEmailOfCart(address);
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

/** The method that takes the place of the cart's own, where that doesn't pay for goods that are sent to a store. */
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

/** Sends where the goods go. `onPaymentChanged`: the cart is paid in another way now. */
export async function postDelivery(
  address: CustomerAddress,
  onPaymentChanged?: () => void,
): Promise<boolean> {
  const payment = paymentInStore(address);
  if (payment && !(await setPaymentApi(payment))) {
    return false;
  }
  const cart = await setShippingAddressApi(withEmailOfCart(address));
  if (payment) {
    onPaymentChanged?.();
  }
  readSavedAddresses();
  return cart !== undefined;
}
