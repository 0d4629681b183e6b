/*
 * Stores the billing address and the way of delivery in the cart, and tells the transport tax for
 * a place. An address request is normalised by readAddress, then goes either to billing or to
 * setDelivery, which picks the shipping method from the fields that are present. The answer is the
 * cart drawn anew, so its totals follow the choice.
 */
import type {FastifyInstance} from 'fastify';

import {cartOf, showCart} from './cartAnswers';
import type {ShippingMethod} from '../../../src/models/cart';
import type {CustomerAddress} from '../../../src/models/customer';
import {refuse} from '../../core/refusals';
import {bodyRecord, queryText} from '../../core/requests';
import {abroadOffers} from '../../world/carts/cartDelivery';
import type {StoredCart} from '../../world/carts/StoredCart';
import {toLei} from '../../world/money';
import {FAR_LOCALITY, samePlace} from '../../world/places';
import {findStoreByErpId} from '../../world/stores';
import type {World} from '../../world/World';
import {checkAddress, readAddress, saveToAccount} from '../customer/addresses';

const BILLING = 1;

/** This store hands out what it has on its shelves: an order sent there becomes a reservation. */
const RESERVING_STORE = 117;

export function registerDelivery(app: FastifyInstance, world: World) {
  app.post('/checkout/cart/address', async request => {
    const cart = cartOf(request, world);
    const {saveAddress, ...body} = readAddress(bodyRecord(request));
    // A body without address_type counts as a billing address.
    if ((body.address_type ?? BILLING) === BILLING) {
      cart.billing = {...checkAddress(body), address_type: 1};
    } else {
      if (
        body.delivery_method === 'abroad_delivery' &&
        !showCart(cart, world).available_for_abroad_delivery
      ) {
        throw refuse(400, 'Produsele din coș nu pot fi livrate în străinătate.');
      }
      setDelivery(cart, body, world);
    }
    // Comes after the address has been stored in the cart, so one that was refused on the way does
    // not reach the customer's account.
    if (saveAddress && request.customer) {
      saveToAccount(world.accounts.of(request.customer).addresses, body, world.carts.nextItemId());
    }
    return {data: showCart(cart, world)};
  });

  app.get('/checkout/shipping-tax/location', async request => {
    const isFar =
      samePlace(queryText(request, 'city'), FAR_LOCALITY.city) &&
      samePlace(queryText(request, 'region'), FAR_LOCALITY.region);
    return {data: {tax_total: {value: isFar ? toLei(FAR_LOCALITY.tax) : 0}}};
  });
}

/** The fields of the body tell the way of delivery; a body without any leaves the cart as it is. */
function setDelivery(cart: StoredCart, address: CustomerAddress, world: World) {
  // Either field can name a store, and an unknown one is refused before the method is chosen.
  const storeNumber = address.warehouse_id ?? address.store_location_id;
  if (storeNumber !== undefined && !findStoreByErpId(storeNumber)) {
    throw refuse(400, 'Magazinul ales nu există.');
  }
  const deliver = (
    method: ShippingMethod,
    checked: CustomerAddress,
    more: Partial<StoredCart['delivery']> = {},
  ) => {
    // The delivery is replaced as a whole: a planned day or carrier offer from an earlier choice
    // is lost unless it is passed in more.
    cart.delivery = {method, address: {...checked, address_type: 2}, ...more};
  };
  // The order of the branches decides when several fields are sent: warehouse_id wins over
  // delivery abroad, that over store_location_id, and a street counts last.
  if (address.warehouse_id !== undefined) {
    deliver('regional_delivery', checkAddress(address));
  } else if (address.delivery_method === 'abroad_delivery') {
    const {delivery_method_options: wanted, ...abroad} = address;
    if (!abroad.country_code || abroad.country_code === 'RO') {
      throw refuse(400, 'Alege o adresă din afara României.');
    }
    // The request names one of the carrier's offers. Its price is looked up here and never taken from the request.
    const carrierOffer = abroadOffers(world.now()).find(
      ({productName}) => productName === wanted?.productName,
    );
    // Without a wanted option the address is accepted and carrierOffer stays undefined; a named
    // option that is not among today's offers is refused.
    if (wanted && !carrierOffer) {
      throw refuse(400, 'Opțiunea de livrare aleasă nu mai este disponibilă.');
    }
    deliver('abroad_delivery', checkAddress(abroad), {carrierOffer});
  } else if (address.store_location_id !== undefined) {
    // No first name means that no personal details were sent, so the address goes on without
    // checkAddress.
    const isReservation = address.customer_type === 1 && !address.first_name;
    if (isReservation) {
      deliver(address.same_day ? 'reservation_with_same_day_delivery' : 'reservation', address);
    } else {
      // The store number may come as text, hence Number, while available_stores is searched for
      // text, hence String. If the store cannot supply this cart, the order is shipped there
      // instead.
      const isThere =
        Number(storeNumber) === RESERVING_STORE &&
        showCart(cart, world).available_stores?.includes(String(RESERVING_STORE));
      deliver(isThere ? 'reservation' : 'ship_to_store', address);
    }
  } else if (address.street) {
    if ((address.country_code ?? 'RO') !== 'RO') {
      throw refuse(400, 'Pentru livrarea la domiciliu alege o adresă din România.');
    }
    // A missing delivery_date keeps the day chosen before, so correcting the street does not lose
    // it. A date sent as null removes the day, because the field is present and null becomes
    // undefined.
    const plannedDay = 'delivery_date' in address ? address.delivery_date : cart.delivery?.plannedDay;
    deliver('internal', checkAddress(address), {plannedDay: plannedDay ?? undefined});
  }
}
