import {currentCart, currentChoices} from '@/features/cart/model/currentCart';
import {setShippingAddressApi} from '@/features/checkout/checkoutPosts';
import {addressOfCart} from '@/features/checkout/delivery/addressOfCart';
import {asSavedNow} from '@/features/checkout/delivery/asSavedNow';
import {
  buildCartAddress,
  defaultAddressAbroad,
  defaultRoAddress,
  isHomeAddress,
  isRomanian,
} from '@/features/checkout/delivery/cartAddress';
import {isPickupStore} from '@/features/checkout/delivery/deliveryOffers';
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

type Address = CustomerAddress | null | undefined;

const savedAddresses = () => getAddressesState(store.getState());

/** The request body for a delivery method; by default the chosen one. */
export function createPayloadAddress(
  address?: Address,
  pickUpStore?: Store | null,
  type?: ShippingMethod | null,
): CustomerAddress {
  const {type: chosenType, reserveInStoreOptions} = currentChoices().deliveryMethod;
  return buildCartAddress({type: type ?? chosenType, address, store: pickUpStore, reserveInStoreOptions});
}

/** Saves the delivery to the cart. The backend may change the method; the choice then follows it. */
export function updateCartDeliveryMethod(
  address?: Address,
  pickUpStore?: Store | null,
  type?: ShippingMethod | null,
) {
  const record = createPayloadAddress(address, pickUpStore, type);
  // A store pickup's record contains no address, so the customer's own one is kept for other methods.
  if (isHomeAddress(record)) {
    store.dispatch(updateDeliveryAddress(record));
  }
  store.dispatch(updateCartDelivery(record, currentChoices().deliveryMethod.type));
}

let latestChange = 0;

/** Shows the address as loading until the response to its latest change. */
export async function whileAddressLoads(change: () => Promise<unknown>) {
  const thisChange = (latestChange += 1);
  store.dispatch(updateLoadingAddress(true));
  await change();
  if (thisChange === latestChange) {
    store.dispatch(updateLoadingAddress(false));
  }
}

/** The address for a method that needs one. The current one is kept if the method allows it. */
function addressFor(type: 'internal' | 'abroad_delivery', present: Address): CustomerAddress | undefined {
  const isAbroad = type === 'abroad_delivery';
  const known = [present, addressOfCart(currentCart()?.shipping_address)]
    .map(asSavedNow)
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

/** A planned day applies only to home deliveries. */
async function forgetPlannedDay(address: CustomerAddress) {
  const withoutDay = {...address, delivery_date: null};
  store.dispatch(updateDeliveryAddress(withoutDay));
  await setShippingAddressApi(buildCartAddress({type: 'internal', address: withoutDay}));
}

/** Keeps the chosen store if the new method is available there. */
function keepStore(type: 'ship_to_store' | 'reservation', chosen: Store) {
  if (isPickupStore(chosen, type, currentCart())) {
    updateCartDeliveryMethod(null, chosen);
  } else {
    store.dispatch(updateDeliveryStore(null));
  }
}

const STORE_TYPES: (ShippingMethod | null)[] = ['ship_to_store', 'reservation'];

/** Switches the delivery method. Responses to earlier requests no longer change it. */
export async function onChangeDeliveryMethod({type}: {type: ShippingMethod}) {
  const before = currentChoices().deliveryMethod;
  const {type: previousType, address, plannedShippingDate} = before;
  if (type === previousType) {
    return;
  }
  const reservation = before.reserveInStoreOptions;
  store.dispatch(updateDeliveryMethod(type));
  // The reservation's method is reset; its address is kept.
  store.dispatch(updateReserveInStoreOptions(reservation && {...reservation, type: 'pickUp'}));
  store.dispatch(updatePlannedShippingDate(null));

  const addressChange = whileAddressLoads(async () => {
    if (type === 'internal' || type === 'abroad_delivery') {
      await deliverToAddress(type, address);
    } else if (address && (address.delivery_date || plannedShippingDate)) {
      await forgetPlannedDay(address);
    }
  });
  // The store is sent after the address, but not awaited: the shopper may already be picking another one.
  if (STORE_TYPES.includes(type) && STORE_TYPES.includes(previousType)) {
    store.dispatch(updateDeliveryStore(null));
  } else if (before.store && (type === 'ship_to_store' || type === 'reservation')) {
    keepStore(type, before.store);
  }
  await addressChange;
}
