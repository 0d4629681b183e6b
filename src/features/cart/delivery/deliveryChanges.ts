import type {ShippingMethod} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import type {Store} from '@/models/stores';
import {updateCartDelivery} from '@/state/cart/actions';
import {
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
  buildCartAddress,
  defaultAddressAbroad,
  defaultRoAddress,
  isHomeAddress,
  isRomanian,
} from './cartAddress';
import {setShippingAddressApi} from '../order/checkoutPosts';
import {addressOfCart} from './clientAddress';
import {handsOver} from './deliveryOffers';
import {presentCart, presentChoices} from '../model/presentCart';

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

let latestChange = 0;

/** The address is covered until its newest change has an answer. */
export async function whileAddressLoads(change: () => Promise<unknown>) {
  const thisChange = (latestChange += 1);
  store.dispatch(updateLoadingAddress(true));
  await change();
  if (thisChange === latestChange) {
    store.dispatch(updateLoadingAddress(false));
  }
}

/** The customer's address for a kind of delivery that needs one. A known one stays as long as it is allowed. */
function addressFor(type: 'internal' | 'abroad_delivery', present: Address): CustomerAddress | undefined {
  const isAbroad = type === 'abroad_delivery';
  const known = [present, addressOfCart(presentCart()?.shipping_address)]
    .filter(isHomeAddress)
    .find(address => isRomanian(address) !== isAbroad);
  return known ?? (isAbroad ? defaultAddressAbroad(savedAddresses()) : defaultRoAddress(savedAddresses()));
}

async function deliverToAddress(type: 'internal' | 'abroad_delivery', before: Address) {
  const address = addressFor(type, before);
  const record = address
    ? buildCartAddress({type, address: address.delivery_date ? {...address, delivery_date: null} : address})
    : null;
  store.dispatch(updateDeliveryAddress(record));
  if (record) {
    await setShippingAddressApi(record);
  }
}

/** A day that was planned for a delivery at home doesn't hold for another kind of delivery. */
async function forgetPlannedDay(address: CustomerAddress) {
  const withoutDay = {...address, delivery_date: null};
  store.dispatch(updateDeliveryAddress(withoutDay));
  await setShippingAddressApi(buildCartAddress({type: 'internal', address: withoutDay}));
}

/** Keeps the store that was chosen before, when it can hand over the cart in the new way as well. */
function keepStore(type: 'ship_to_store' | 'reservation', chosen: Store) {
  if (handsOver(chosen, type, presentCart())) {
    updateCartDeliveryMethod(null, chosen);
  } else {
    store.dispatch(updateDeliveryStore(null));
  }
}

const STORE_TYPES: (ShippingMethod | null)[] = ['ship_to_store', 'reservation'];

/** Switches to another kind of delivery. No answer changes that choice any more, only the next press. */
export async function onChangeDeliveryMethod({type}: {type: ShippingMethod}) {
  const before = presentChoices().deliveryMethod;
  const {type: previousType, address, plannedShippingDate} = before;
  if (type === previousType) {
    return;
  }
  const reservation = before.reserveInStoreOptions;
  store.dispatch(updateDeliveryMethod(type));
  // The way of a reservation is chosen anew, but where it was going to stays known.
  store.dispatch(updateReserveInStoreOptions(reservation && {...reservation, type: 'pickUp'}));
  store.dispatch(updatePlannedShippingDate(null));

  const addressChange = whileAddressLoads(async () => {
    if (type === 'internal' || type === 'abroad_delivery') {
      await deliverToAddress(type, address);
    } else if (address && (address.delivery_date || plannedShippingDate)) {
      await forgetPlannedDay(address);
    }
  });
  // The cart hears of the store after the address, without waiting here: the shopper may pick another one by now.
  if (STORE_TYPES.includes(type) && STORE_TYPES.includes(previousType)) {
    store.dispatch(updateDeliveryStore(null));
  } else if (before.store && (type === 'ship_to_store' || type === 'reservation')) {
    keepStore(type, before.store);
  }
  await addressChange;
}
