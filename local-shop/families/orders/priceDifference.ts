/*
 * Lets a customer claim the price difference on recent purchases. The purchases helper joins
 * online orders and store purchases into one shape, and the list, the items and the claim route
 * all start from it, so a purchase that is too old for the list can't be claimed either. Claims
 * are kept per customer in afterSales, where the requests route reads them.
 */
import type {FastifyInstance} from 'fastify';

import type {OrderItem, TwoXDifferenceItem, TwoXDifferenceOrder} from '../../../src/models/orders';
import {refuse} from '../../core/refusals';
import {bodyRecord, bodyText, requireCustomer} from '../../core/requests';
import {isUnderWay} from '../../world/orders/StoredOrder';
import type {World} from '../../world/World';
import {pageOf} from '../pageOf';

const PAGE_SIZE = 5;
const CLAIM_DAYS = 30;
const DAY = 86_400_000;

/** A customer who finds a lower price elsewhere soon after buying gets twice the difference back. */
export function registerPriceDifference(app: FastifyInstance, world: World) {
  const {afterSales, catalogue, orders} = world;

  /** Gift cards, donations and top-ups cost the same everywhere. */
  const hasRivals = ({product_sku}: OrderItem) =>
    !['virtual', 'zivuzer'].includes(catalogue.product(product_sku)?.type_id ?? '');

  /** Orders and purchases in stores, each with its items. */
  const purchases = (customerId: number): (TwoXDifferenceOrder & {items: OrderItem[]})[] => {
    // The limit itself still counts: a purchase made exactly 30 days ago passes, one made a
    // millisecond earlier doesn't. A date that can't be parsed gives NaN and drops out.
    const isRecent = ({created_at}: TwoXDifferenceOrder) =>
      Date.parse(created_at) >= world.now().getTime() - CLAIM_DAYS * DAY;
    // An order's goods are spread over its suborders, so they are flattened into one list before
    // those without rivals are taken out.
    const online = orders
      .of(customerId)
      .filter(({order}) => isUnderWay(order.status_code))
      .map(({order}) => ({
        id: order.id,
        increment_id: order.increment_id,
        order_increment_id: order.increment_id,
        created_at: order.created_at,
        status: order.status,
        source: 'online',
        items: order.suborders.flatMap(({items}) => items).filter(hasRivals),
      }));
    const inStores = afterSales.of(customerId).storePurchases.map(purchase => ({
      id: Number(purchase.id),
      increment_id: purchase.increment_id,
      created_at: purchase.date,
      source: 'offline',
      items: purchase.items,
    }));
    // Both kinds meet here, so the age limit applies to each. Online orders come first whatever
    // their dates.
    return [...online, ...inStores].filter(isRecent);
  };

  app.get('/oms/orders/difference', async request => {
    const {items, ...meta} = pageOf(request, purchases(requireCustomer(request).id), PAGE_SIZE);
    return {orders: items.map(({items: _products, ...order}) => order), meta};
  });

  app.get('/oms/orders/difference/requests', async request => {
    const {claims} = afterSales.of(requireCustomer(request).id);
    const {items, ...meta} = pageOf(request, claims, PAGE_SIZE);
    return {requests: items, meta};
  });

  app.get<{Params: {id: string}}>('/oms/orders/difference/:id/items', async request => {
    // The path gives the id as text, hence the conversion before comparing.
    const purchase = purchases(requireCustomer(request).id).find(({id}) => String(id) === request.params.id);
    if (!purchase) {
      throw refuse(404, 'Comanda nu a fost găsită.');
    }
    // The ordinary price stands in where an item has no selling_price. Services are looked up
    // before products and get the fixed set 9; the rest take theirs from the catalogue.
    const items = purchase.items.map((item): TwoXDifferenceItem => ({
      id: item.id,
      product_name: item.product_name,
      product_sku: item.product_sku,
      qty_ordered: item.qty_ordered,
      selling_price: item.selling_price ?? item.price,
      increment_id: purchase.increment_id,
      additional_data: {
        image_url: item.additional_data.image_url ?? '',
        attribute_set_id: catalogue.service(item.product_sku)
          ? 9
          : catalogue.product(item.product_sku)?.attribute_set_id,
      },
    }));
    return {data: {data: {items}}};
  });

  app.post('/oms/orders/difference', async request => {
    const customer = requireCustomer(request);
    const body = bodyRecord(request);
    const sku = bodyText(body, 'sku');
    // Number and source must both match. Values missing from the body equal neither, so they end
    // in the refusal below.
    const purchase = purchases(customer.id).find(
      ({increment_id, source}) => increment_id === body.increment_id && source === body.source,
    );
    const item = purchase?.items.find(({product_sku}) => product_sku === sku);
    if (!purchase || !item) {
      throw refuse(400, 'Produsul nu mai este eligibil pentru această cerere.');
    }
    if (!/^((https?|ftp):)?\/\/[^\s/]+\.[^\s/]{2,}/i.test(bodyText(body, 'competitor_url'))) {
      throw refuse(400, 'Linkul introdus nu este valid.');
    }
    const {claims} = afterSales.of(customer.id);
    // One claim per product and order; the same product bought in another order can have its own.
    if (claims.some(claim => claim.sku === sku && claim.increment_id === purchase.increment_id)) {
      throw refuse(400, 'Ai făcut deja o cerere pentru acest produs.');
    }
    // The list is changed in place, with the new claim in front. The price is written down with
    // it, so the claim keeps the amount found at this moment.
    claims.unshift({
      id: afterSales.nextId(),
      increment_id: purchase.increment_id,
      created_at: world.now().toISOString(),
      selling_price: item.selling_price ?? item.price,
      image_url: item.additional_data.image_url ?? '',
      product_name: item.product_name,
      sku,
      status: 0,
    });
    return {};
  });
}
