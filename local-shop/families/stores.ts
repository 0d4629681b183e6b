/*
 * Lists stores, regions and cities, tells which stores have a product, and reserves one piece in a
 * store. Availability and reservation both rest on the same priced line, whose map from store to
 * quantity says where the product can be had. A reservation is checked in full, then takes the
 * piece, finds or opens the customer's account and is filed there, with a copy in the world's
 * received list. Customers can afterwards read their own reservations only.
 */
import type {FastifyInstance} from 'fastify';

import {pageOf} from './pageOf';
import type {Reservation, StockStore} from '../../src/models/stores';
import {refuse} from '../core/refusals';
import {bodyNumber, bodyRecord, bodyText, requireCustomer} from '../core/requests';
import {typedEmail, typedTelephone, typedText} from '../core/typedFields';
import {openAccount} from '../world/accounts/openAccount';
import {priceLine} from '../world/carts/priceLine';
import {takeFromStore} from '../world/orders/singleUnits';
import {citiesOf} from '../world/places';
import type {World} from '../world/World';

const PAGE_SIZE = 5;

export function registerStores(app: FastifyInstance, world: World) {
  const {afterSales, catalogue, received, regions, settings, stores} = world;

  app.get('/cms/stores', async () => ({stores}));

  app.get('/cms/regions', async () => ({regions}));

  app.get<{Params: {regionId: string}}>('/cms/cities/:regionId', async request => {
    const cities = citiesOf(Number(request.params.regionId));
    if (!cities) {
      throw refuse(404, 'Județul nu există.');
    }
    return {cities};
  });

  app.get<{Params: {sku: string}}>('/catalog/product/store_availability/:sku', async request => {
    // lineOf is declared further down, which works because a handler runs only after the
    // registration has finished.
    const {inStores} = lineOf(request.params.sku);
    const product = {
      stockInfo: stores
        .filter(store => inStores.has(store.id))
        .map((store): StockStore => ({...store, qty: inStores.get(store.id)!})),
    };
    // The same product is given twice, at the top and under data, so either place can be read.
    return {product, data: {product}};
  });

  const lineOf = (sku: string) => {
    const product = catalogue.product(sku);
    if (!product) {
      throw refuse(404, 'Produsul nu există.');
    }
    // The first offer decides the seller; a product without offers counts as sold by the shop
    // itself.
    const sellerId = product.offers?.[0]?.seller.id ?? settings.ownSellerId;
    // Prices a cart line that belongs to no cart, with one piece and no services, so stock and
    // price come from the same rules as for a real line.
    return priceLine({id: 0, sku, sellerId, quantity: 1, services: []}, world);
  };

  app.post('/oms/reservations', async request => {
    const body = bodyRecord(request);
    const sku = bodyText(body, 'product_sku');
    const storeId = bodyNumber(body, 'store_location_id', {whole: true});
    const email = typedEmail(body, 'customer_email');
    const telephone = typedTelephone(body, 'customer_phone');
    // Both names have the same limit and the same message. The mapping keeps the order of the
    // keys, on which the unpacking relies.
    const [first_name, last_name] = ['customer_firstname', 'customer_lastname'].map(key =>
      typedText(body, key, {most: 64}, 'Numele și prenumele au cel mult 64 de caractere.'),
    );
    const {line, inStores} = lineOf(sku);
    const {resealed_code} = line.additional_data ?? {};
    // A null code counts as none. An ordinary product passes without a code, while an open-box
    // unit needs exactly its own; a code sent for a product that has none is refused.
    if ((body.resealed_code ?? undefined) !== resealed_code) {
      throw refuse(400, 'Produsul resigilat nu a fost găsit.');
    }
    const store = stores.find(({id}) => id === storeId);
    // An unknown store, a store without the product and a quantity of 0 give the same refusal.
    if (!store || !inStores.get(store.id)) {
      throw refuse(400, 'Produsul nu mai este disponibil în magazinul ales.');
    }
    const id = afterSales.nextId();
    const reservation: Reservation = {
      id,
      increment_id: `R${id}`,
      created_at: world.now().toISOString(),
      store: {name: store.name},
      items: [
        {
          product_sku: sku,
          product_name: line.name,
          qty_ordered: 1,
          selling_price: line.selling_price,
          additional_data: {image_url: line.image, resealed_code},
        },
      ],
    };
    // The stock changes only after the checks above. Nothing awaits between the check of the
    // quantity and this line, so two requests cannot both get the last piece; an await added in
    // between would break that.
    takeFromStore(sku, store.id, world);
    // An account is opened only for a guest. It happens after the piece is taken, so a refused
    // reservation leaves no account behind.
    const customerId = request.customer?.id ?? openAccount({email, telephone, first_name, last_name}, world);
    afterSales.of(customerId).reservations.unshift(reservation);
    // The received list gets a copy with the customer's id, which the reservation shown to the
    // customer does not carry.
    received.reservations.unshift({...reservation, customerId});
    return {reservation: {data: {increment_id: reservation.increment_id}}};
  });

  app.get('/oms/reservations', async request => {
    const {reservations} = afterSales.of(requireCustomer(request).id);
    // What paging returns besides the items becomes meta, with 5 reservations to a page.
    const {items, ...meta} = pageOf(request, reservations, PAGE_SIZE);
    return {reservations: items, meta};
  });

  app.get<{Params: {id: string}}>('/oms/reservations/:id', async request => {
    const {reservations} = afterSales.of(requireCustomer(request).id);
    // The id in the address is text, so the stored one is compared as text. The search covers the
    // customer's own list, so another customer's reservation gives a 404.
    const reservation = reservations.find(({id}) => String(id) === request.params.id);
    if (!reservation) {
      throw refuse(404, 'Rezervarea nu există.');
    }
    return {reservation};
  });
}
