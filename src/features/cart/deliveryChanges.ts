import {AddressTypeEnum} from '@/constants/enums';
import type {ShippingMethod} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import type {Store} from '@/models/stores';
import {updateCartBilling, updateCartDelivery} from '@/state/cart/actions';
import {
  updateBillingAddress,
  updateDeliveryAddress,
  updateDeliveryMethod,
  updateDeliveryStore,
  updateLoadingAddress,
  updatePlannedShippingDate,
  updateReserveInStoreOptions,
} from '@/state/cartSelection/actions';
import {getAddressesState} from '@/state/selectors';
import {store} from '@/state/store';

import {
  addressesInCounties,
  buildCartAddress,
  defaultAddressAbroad,
  defaultRoAddress,
  isHomeAddress,
  isRomanian,
  namesPlace,
  plainAddress,
} from './cartAddress';
import {setShippingAddressApi} from './checkoutPosts';
import {presentCart, presentChoices} from './presentCart';

type Address = CustomerAddress | null | undefined;

const savedAddresses = () => getAddressesState(store.getState());

/** What the cart is told about a delivery; of the kind that is chosen, when none is given. */
export function createPayloadAddress(
  address?: Address,
  pickUpStore?: Store | null,
  type?: ShippingMethod | null,
): CustomerAddress {
  const {type: chosenType, reserveInStoreOptions} = presentChoices().deliveryMethod;
  return buildCartAddress({type: type ?? chosenType, address, store: pickUpStore, reserveInStoreOptions});
}

/** Tells the cart where it goes. The kind of delivery that the shop makes of it becomes the chosen one. */
export function updateCartDeliveryMethod(
  address?: Address,
  pickUpStore?: Store | null,
  type?: ShippingMethod | null,
) {
  const record = createPayloadAddress(address, pickUpStore, type);
  // The record of a delivery to a store holds no address: the customer's own stays for another choice.
  if (isHomeAddress(record)) {
    store.dispatch(updateDeliveryAddress(record));
  }
  store.dispatch(updateCartDelivery(record, presentChoices().deliveryMethod.type));
}

/** Makes an address the one on the invoice, here and in the cart. */
export function updateCartBillingMethod(address: Address) {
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
  const ofCart = presentCart()?.billing_address;
  const saved = savedAddresses().find(address => address.country_code === 'RO' && address.default_billing);
  updateCartBillingMethod(namesPlace(ofCart) ? ofCart : saved);
}

/** The customer's address for a kind of delivery that needs one. The present one stays as long as it is allowed. */
function addressFor(type: 'internal' | 'abroad_delivery', present: Address): CustomerAddress | undefined {
  const isAbroad = type === 'abroad_delivery';
  if (isHomeAddress(present) && isRomanian(present) !== isAbroad) {
    return present;
  }
  return isAbroad ? defaultAddressAbroad(savedAddresses()) : defaultRoAddress(savedAddresses());
}

async function deliverToAddress(
  type: 'internal' | 'abroad_delivery',
  before: Address,
  crossesBorder: boolean,
) {
  const address = addressFor(type, before);
  const record = address ? buildCartAddress({type, address}) : null;
  store.dispatch(updateDeliveryAddress(record));
  if (record && (address !== before || crossesBorder)) {
    await setShippingAddressApi(record);
  }
}

/** A day that was planned for a delivery at home doesn't hold for another kind of delivery. */
async function forgetPlannedDay(address: CustomerAddress) {
  const withoutDay = {...address, delivery_date: null};
  store.dispatch(updateDeliveryAddress(withoutDay));
  store.dispatch(updatePlannedShippingDate(null));
  await setShippingAddressApi(buildCartAddress({type: 'internal', address: withoutDay}));
}

const STORE_TYPES: (ShippingMethod | null)[] = ['ship_to_store', 'reservation'];

let latestSwitch = 0;

/** Switches to another kind of delivery. No answer changes that choice any more, only the next press. */
export async function onChangeDeliveryMethod({type}: {type: ShippingMethod}) {
  const thisSwitch = (latestSwitch += 1);
  const {type: previousType, address} = presentChoices().deliveryMethod;
  if (type === previousType) {
    return;
  }
  store.dispatch(updateDeliveryMethod(type));
  store.dispatch(updateLoadingAddress(true));
  store.dispatch(updateReserveInStoreOptions(null));
  if (STORE_TYPES.includes(type) && STORE_TYPES.includes(previousType)) {
    store.dispatch(updateDeliveryStore(null));
  }

  if (type === 'internal' || type === 'abroad_delivery') {
    const crossesBorder = (type === 'abroad_delivery') !== (previousType === 'abroad_delivery');
    await deliverToAddress(type, address, crossesBorder);
  } else if (address?.delivery_date) {
    await forgetPlannedDay(address);
  }
  if (thisSwitch === latestSwitch) {
    store.dispatch(updateLoadingAddress(false));
  }
}

/** Saved addresses to which a store delivers in its region. */
export const filteredAddressesForLocalDelivery = (countyCodes: string[]): CustomerAddress[] =>
  addressesInCounties(savedAddresses(), countyCodes);
