/*
 * Lists the pieces that a customer can still send for repair, takes repair requests and shows
 * those already made. What can be sent isn't stored: underWarranty works it out anew each time
 * from recent purchases, less the pieces that atHome finds still in repair. A new request
 * therefore lowers the next list by itself, and a repair marked as done raises it again.
 */
import type {FastifyInstance, FastifyRequest} from 'fastify';

import type {RepairServiceItem} from '../../../src/models/orders';
import {refuse} from '../../core/refusals';
import {bodyRecord, bodyText, queryCount, requireCustomer} from '../../core/requests';
import {typedEmail, typedTelephone} from '../../core/typedFields';
import {plannedDays} from '../../world/carts/deliveryDays';
import {isHeavy, weightOf} from '../../world/delivery';
import {boughtWithin, type Bought} from '../../world/orders/bought';
import type {World} from '../../world/World';
import {pageOf} from '../pageOf';

const WARRANTY_YEARS = 2;
/**
 * Only the beginning counts, so a longer status that starts with this word also brings the piece
 * home.
 */
const REPAIRED = /^Reparat/;

export function registerRepairs(app: FastifyInstance, world: World) {
  const {afterSales, catalogue} = world;

  /** Pieces that are with the workshop can't be sent there once more. */
  const atHome = (customerId: number, {order, item}: Bought): number =>
    afterSales
      .of(customerId)
      .repairs.filter(
        ({sku, order_id, status_description = ''}) =>
          sku === item.product_sku &&
          order_id === order.order.increment_id &&
          !REPAIRED.test(status_description),
      )
      .reduce((left, {quantity = 1}) => left - quantity, item.qty_ordered);

  // Looks back 730 days. Of three pieces bought with two in repair, one is left; a single piece in
  // repair gives 0 and drops out of the list.
  const underWarranty = (customerId: number): RepairServiceItem[] =>
    boughtWithin(WARRANTY_YEARS * 365, customerId, world)
      .map(bought => ({...bought, quantity: atHome(customerId, bought)}))
      .filter(({quantity}) => quantity > 0)
      .map(({order, suborder, item, quantity}) => {
        // The end of the warranty is made from this text by replacing the year, so 2025-03-04
        // becomes 2027-03-04 without any date arithmetic.
        const boughtOn = order.order.created_at.slice(0, 10);
        const product = catalogue.product(item.product_sku);
        // A product that the catalogue doesn't know counts as not collected. Its entry then has no
        // pickup_dates at all, which the request route takes to mean that no day is needed.
        const isCollected = product !== undefined && !isHeavy(weightOf(product));
        return {
          id: item.id,
          sku: item.product_sku,
          title: item.product_name,
          image: item.additional_data.image_url,
          order_id: order.order.increment_id,
          invoice_id: suborder.id,
          quantity,
          warranty_start: boughtOn,
          warranty_end: `${Number(boughtOn.slice(0, 4)) + WARRANTY_YEARS}${boughtOn.slice(4)}`,
          // Big appliances are repaired at home, on a day that the workshop names later.
          ...(isCollected && {pickup_dates: plannedDays(world.now())}),
        };
      });

  // Both lists share this envelope: the page's items, with the rest of what pageOf returns as
  // metadata.
  const page = <T>(request: FastifyRequest, list: T[]) => {
    const {items, ...metadata} = pageOf(request, list, queryCount(request, 'items_per_page', 10, 1));
    return {data: {items, metadata}};
  };

  app.get('/service/eligible', async request => page(request, underWarranty(requireCustomer(request).id)));

  app.get('/service/requests', async request =>
    page(request, afterSales.of(requireCustomer(request).id).repairs),
  );

  app.get<{Params: {id: string}}>('/service/requests/:id', async request => {
    const {repairs} = afterSales.of(requireCustomer(request).id);
    const item = repairs.find(({id}) => String(id) === request.params.id);
    if (!item) {
      throw refuse(404, 'Cererea nu există.');
    }
    return {data: {item}};
  });

  app.post('/service/requests', async request => {
    const {id: customerId} = requireCustomer(request);
    const body = bodyRecord(request);
    // The request is matched against a fresh list, so repeating it for the last piece finds
    // nothing and is refused.
    const item = underWarranty(customerId).find(
      ({sku, order_id}) => sku === body.sku && order_id === body.order_id,
    );
    if (!item) {
      throw refuse(400, 'Produsul nu este în garanție.');
    }
    // Takes the offered days out, so that the stored request keeps the chosen day and not the
    // whole choice.
    const {pickup_dates, ...product} = item;
    // Cut to ten characters, so a full timestamp such as 2025-03-04T09:00 compares as 2025-03-04.
    const day = typeof body.pickup_date === 'string' ? body.pickup_date.slice(0, 10) : undefined;
    // A missing day becomes an empty text and is refused, but only for products that are
    // collected.
    if (pickup_dates && !pickup_dates.includes(day ?? '')) {
      throw refuse(400, 'Alege o zi de ridicare disponibilă.');
    }
    // The texts are checked while the object is built, so a refused field leaves nothing in the
    // list. The later keys replace those of the product: a request takes one piece, even if more
    // are at home, and gets an id of its own.
    afterSales.of(customerId).repairs.unshift({
      ...product,
      quantity: 1,
      id: afterSales.nextId(),
      created_at: world.now().toISOString(),
      status_description: 'Cerere înregistrată',
      service_details: bodyText(body, 'service_details', {least: 30, most: 1000}),
      should_pickup: pickup_dates ? 1 : 0,
      pickup_date: day,
      email: typedEmail(body, 'email'),
      phone: typedTelephone(body, 'phone'),
      address: bodyText(body, 'address'),
      city: bodyText(body, 'city'),
      county: bodyText(body, 'county'),
    });
    return {};
  });
}
