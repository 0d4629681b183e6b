/*
 * Lets a customer send bought goods back and look up the orders and invoices that a return starts
 * from. What can be returned is worked out anew on each request: recent purchases, less the
 * quantities in the returns already registered. Posting a request adds to that same list of
 * returns, so the next lookup offers less. Routes that take an order number first check that the
 * order belongs to the customer.
 */
import type {FastifyInstance, FastifyRequest} from 'fastify';

import type {ReturnEligibleItem, ReturnInvoice} from '../../../src/models/orders';
import {refuse} from '../../core/refusals';
import {bodyNumber, bodyRecord, bodyText, requireCustomer} from '../../core/requests';
import {typedEmail, typedIban, typedTelephone} from '../../core/typedFields';
import {boughtWithin, shownDate} from '../../world/orders/bought';
import type {World} from '../../world/World';
import {pageOf} from '../pageOf';

/**
 * Used by `pageOf` unless the world's controls set a page size of their own.
 */
const PAGE_SIZE = 5;
const RETURN_DAYS = 30;
/**
 * Also the lowest `refund_type` that a request may carry.
 */
const TO_CARD = 2;

export function registerReturns(app: FastifyInstance, world: World) {
  const {afterSales, orders} = world;

  /** Parcels of this shop arrive at once: what has an invoice can be sent back. */
  const eligible = (customerId: number): ReturnEligibleItem[] => {
    const {returns} = afterSales.of(customerId);
    return boughtWithin(RETURN_DAYS, customerId, world).flatMap(({order, suborder, item}) => {
      // Adds up earlier requests for this product in this order. With 3 ordered and two requests
      // of 1, the sum is 2 and the item is still offered; after a third request it is 3 and the
      // item drops out.
      const returned = returns
        .filter(
          known =>
            known.sku === item.product_sku && known.return_details.order_id === order.order.increment_id,
        )
        .reduce((total, {quantity}) => total + quantity, 0);
      return returned >= item.qty_ordered
        ? []
        : {
            id: item.id,
            order_id: order.order.increment_id,
            invoice_id: suborder.id,
            title: item.product_name,
            sku: item.product_sku,
            image: item.additional_data.image_url,
            quantity: item.qty_ordered,
            ...(returned > 0 && {quantity_returned: returned}),
            resealed_code: item.additional_data.resealed_code,
            requires_iban: !order.isPaidByCard,
          };
    });
  };

  const page = <T>(request: FastifyRequest, list: T[]) => {
    const {items, ...metadata} = pageOf(request, list, PAGE_SIZE);
    return {data: {items, metadata}};
  };

  app.get('/rma/eligible', async request => page(request, eligible(requireCustomer(request).id)));

  app.get('/rma/requests', async request => {
    const {returns} = afterSales.of(requireCustomer(request).id);
    return page(
      request,
      returns.map(({id, case_id, created_at, title, sku, image}) => ({
        id,
        case_id,
        created_at,
        title,
        sku,
        image,
      })),
    );
  });

  app.get<{Params: {id: string}}>('/rma/requests/:id', async request => {
    const {returns} = afterSales.of(requireCustomer(request).id);
    // The id in the path is text, hence `String`. Only the customer's own returns are searched, so
    // somebody else's id gets the same 404 as an unknown one.
    const found = returns.find(({id}) => String(id) === request.params.id);
    if (!found) {
      throw refuse(404, 'Cererea nu există.');
    }
    return {data: {case: found}};
  });

  app.post('/oms/rma', async request => {
    const customer = requireCustomer(request);
    const body = bodyRecord(request);
    // Eligibility is computed again here, not taken from the form: an item returned in full since
    // the form was opened is no longer found.
    const item = eligible(customer.id).find(
      ({id, sku, order_id, invoice_id}) =>
        String(id) === String(body.id) &&
        sku === body.item_id &&
        // The order's number, or that of a seller's part: "2105-12".
        order_id === String(body.increment_id).split('-')[0] &&
        String(invoice_id) === String(body.invoice_id),
    );
    if (!item) {
      throw refuse(400, 'Produsul nu mai poate fi returnat.');
    }
    const refundType = bodyNumber(body, 'refund_type', {least: TO_CARD, most: 3, whole: true});
    bodyNumber(body, 'reason', {least: 0, most: 4, whole: true});
    typedEmail(body, 'email');
    // Bank details are needed only when refund type 2 meets an order that was not paid by card.
    if (refundType === TO_CARD && item.requires_iban) {
      typedIban(body, 'iban');
      ['bank_account_owner', 'bank_name'].forEach(key => bodyText(body, key));
    }
    // `quantity_returned` is missing when nothing was sent back. With 3 ordered and 1 returned, 2
    // are left, and a `qty` of 3 is refused. It is at least 1 here, since `eligible` drops items
    // with nothing left.
    const left = item.quantity - (item.quantity_returned ?? 0);
    const quantity = bodyNumber(body, 'qty', {least: 1, whole: true});
    if (quantity > left) {
      throw refuse(400, `Poți returna cel mult ${left} ${left === 1 ? 'bucată' : 'bucăți'}.`);
    }
    const id = afterSales.nextId();
    // The whole object is built before `unshift` runs, so a contact field that throws leaves no
    // half-made return. The newest request comes first.
    afterSales.of(customer.id).returns.unshift({
      id,
      case_id: `RET${id}`,
      created_at: shownDate(world.now().toISOString()),
      title: item.title,
      sku: item.sku,
      image: item.image,
      quantity,
      status: 'Cerere înregistrată',
      return_details: {order_id: item.order_id},
      ...(item.resealed_code && {additional_data: {resealed_code: item.resealed_code}}),
      contact: {
        phone: typedTelephone(body, 'telephone'),
        address: ['street', 'city', 'region'].map(key => bodyText(body, key)).join(', '),
      },
    });
    return {};
  });

  const ownOrder = (request: FastifyRequest, key: string) => {
    const stored = orders.find(key);
    // An unknown order has no `customerId` and fails this comparison too, so both cases answer
    // alike.
    if (stored?.customerId !== requireCustomer(request).id) {
      throw refuse(404, 'Comanda nu a fost găsită.');
    }
    return stored;
  };

  app.get('/oms/orders/rma', async request => ({
    orders: orders.of(requireCustomer(request).id).map(({order: {suborders, ...order}}) => order),
  }));

  app.get<{Params: {id: string}}>('/oms/orders/:id/rma', async request => ({
    order: {
      suborders: ownOrder(request, request.params.id).order.suborders.map(
        ({id, increment_id, seller_name}) => ({
          id,
          increment_id,
          seller_name,
        }),
      ),
    },
  }));

  app.get<{Params: {number: string}}>('/oms/invoices/:number/rma', async request => {
    const {number} = request.params;
    // "2105-12" is looked up as order "2105"; the filter below then compares the whole number with
    // the suborders. Invoices without a returnable item are dropped, so the list may be empty.
    const stored = ownOrder(request, number.split('-')[0]);
    const items = eligible(requireCustomer(request).id);
    const invoices = stored.order.suborders
      .filter(suborder => suborder.increment_id === number)
      .map(({id, grand_total}): ReturnInvoice => ({
        id,
        total: grand_total,
        payment_method: stored.isPaidByCard ? 'payu_cc' : 'cash_on_delivery',
        items: items
          .filter(item => item.invoice_id === id)
          .map(item => ({...item, item_name: item.title, image_url: item.image, qty: item.quantity})),
      }))
      .filter(invoice => invoice.items?.length);
    return {invoices};
  });
}
