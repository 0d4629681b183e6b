import {isFeatureOn} from '@/config/featureFlags';
import {currentCart, currentChoices} from '@/features/cart/model/currentCart';
import type {Cart} from '@/models/cart';
import type {Id} from '@/models/common';
import type {CustomerAddress} from '@/models/customer';
import type {Store} from '@/models/stores';
import {
  updateDeliveryAddress,
  updateDeliveryMethod,
  updateDeliveryStore,
  updatePlannedShippingDate,
  updateReserveInStoreOptions,
} from '@/state/cartSelection/actions';
import type {ReserveInStoreOptions} from '@/state/cartSelection/types';
import {getAddressesState, getStoresInfoState} from '@/state/selectors';
import {store} from '@/state/store';

import {addressOfCart} from './addressOfCart';
import {asSavedNow} from './asSavedNow';
import {defaultRoAddress, isHomeAddress, isRomanian, plainAddress} from './cartAddress';
import {offeredDeliveryType, plannedDay} from './deliveryOffers';

/** Also finds the chosen store while the list of stores is loading. */
function storeByErpId(erpId: Id): Store | null {
  const chosen = currentChoices().deliveryMethod.store;
  const stores = [...getStoresInfoState(store.getState()), ...(chosen ? [chosen] : [])];
  return stores.find(({erp_id}) => String(erp_id) === String(erpId)) ?? null;
}

function sameDayOptions(cart: Cart, address: CustomerAddress): ReserveInStoreOptions['options'] {
  const {customer_type, city, region, street, telephone} = address;
  const full_name = `${cart.first_name} ${cart.last_name}`;
  return {customer_type, same_day: true, city, full_name, region, street, telephone};
}

function reservationOf(cart: Cart, address: CustomerAddress): ReserveInStoreOptions {
  if (cart.shipping_method === 'regional_delivery') {
    return {type: 'regional_delivery', address: asSavedNow(addressOfCart(address))};
  }
  // Keeps an address that was entered for same-day delivery, also while store pickup is selected.
  const typed = currentChoices().deliveryMethod.reserveInStoreOptions?.options ?? null;
  const isSameDay =
    cart.shipping_method === 'reservation_with_same_day_delivery' &&
    address.same_day &&
    addressOfCart(address);
  return isSameDay
    ? {type: 'delivery', options: typed ?? sameDayOptions(cart, address)}
    : {type: 'pickUp', options: typed};
}

function chooseHomeAddress(cart: Cart) {
  const ofCart = addressOfCart(cart.shipping_address);
  const known = [ofCart, currentChoices().deliveryMethod.address]
    .map(asSavedNow)
    .find(address => isHomeAddress(address) && isRomanian(address));
  const address = known ?? defaultRoAddress(getAddressesState(store.getState()));
  if (address) {
    store.dispatch(updateDeliveryAddress(address));
  }
  if (cart.planned_shipping?.delivery_date && ofCart) {
    store.dispatch(updatePlannedShippingDate(plannedDay(cart)));
  }
}

/** Preselects the default address when the saved ones load after the delivery step has opened. */
export function preselectHomeAddress() {
  const {type, address} = currentChoices().deliveryMethod;
  const preselected = address ? asSavedNow(address) : defaultRoAddress(getAddressesState(store.getState()));
  if (type === 'internal' && preselected && preselected !== address) {
    store.dispatch(updateDeliveryAddress(preselected));
  }
}

/** Initialises the checkout's choices from the cart. Fields that the cart lacks keep their value. */
export function setDeliveryAddress() {
  const cart = currentCart();
  if (!cart) {
    return;
  }
  const deliversAbroad = isFeatureOn('abroadDelivery');
  const type = offeredDeliveryType(cart, currentChoices().allPaymentMethods, deliversAbroad);
  if (type !== undefined) {
    store.dispatch(updateDeliveryMethod(type));
  }

  const {shipping_address: address, abroad_delivery_options: offers} = cart;
  const chosen = cart.shipping_method_option ?? address?.delivery_method_options;
  // The chosen carrier may have another price by now, or be gone.
  const offer = offers?.length ? offers.find(({productName}) => productName === chosen?.productName) : chosen;
  switch (cart.shipping_method) {
    case 'internal':
      store.dispatch(updateReserveInStoreOptions(null));
      chooseHomeAddress(cart);
      break;
    case 'abroad_delivery':
      if (deliversAbroad && isHomeAddress(address) && addressOfCart(address)) {
        store.dispatch(updateReserveInStoreOptions(null));
        store.dispatch(
          updateDeliveryAddress({
            ...plainAddress(address),
            delivery_method: 'abroad_delivery',
            ...(offer && {delivery_method_options: offer}),
          }),
        );
      }
      break;
    case 'ship_to_store':
      if (address?.store_location_id) {
        store.dispatch(updateReserveInStoreOptions(null));
        store.dispatch(updateDeliveryStore(storeByErpId(address.store_location_id)));
      }
      break;
    default: {
      const erpId = address?.warehouse_id ?? address?.store_location_id;
      if (address && erpId) {
        store.dispatch(updateDeliveryStore(storeByErpId(erpId)));
        store.dispatch(updateReserveInStoreOptions(reservationOf(cart, address)));
      }
    }
  }
}
