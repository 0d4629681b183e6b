import {
  updateBillingAddress,
  updateDeliveryAddress,
  updatePlannedShippingDate,
} from '@/state/cartSelection/actions';
import {store} from '@/state/store';
import {trackAddShippingInfo} from '@/tracking/tracking';

import {buildCartAddress, chosenDelivery, namesPlace} from './cartAddress';
import {setBillingAddressApi, setShippingAddressApi} from './checkoutPosts';
import {updateCartBillingMethod} from './deliveryChanges';
import {deliveryOffers} from './deliveryOffers';
import {getPaymentMethods} from './paymentMethods';
import {eventParams, presentCart, presentChoices} from './presentCart';

// What the "next" buttons of the delivery and the billing step do. True: the shop has it, and the next step can open.
// A refusal has told the shopper why.

const presentOffers = () => deliveryOffers(presentCart(), presentChoices().allPaymentMethods);

const presentDelivery = () =>
  chosenDelivery(presentChoices().deliveryMethod, presentOffers().showRegionalDelivery);

/** A planned day goes with the address of a delivery at home, as long as the cart offers days. */
function settlePlannedDay() {
  const {type, address, plannedShippingDate} = presentChoices().deliveryMethod;
  if (type === 'internal' && presentOffers().plannedShippingAvailable) {
    if (address && plannedShippingDate) {
      store.dispatch(updateDeliveryAddress({...address, delivery_date: plannedShippingDate}));
    }
  } else if (plannedShippingDate) {
    store.dispatch(updatePlannedShippingDate(null));
  }
}

export async function confirmDelivery(): Promise<boolean> {
  settlePlannedDay();
  const cart = await setShippingAddressApi(buildCartAddress(presentDelivery()));
  if (cart) {
    trackAddShippingInfo(cart, eventParams(null, 'checkout'));
  }
  return cart !== undefined;
}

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
