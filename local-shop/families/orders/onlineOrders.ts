/*
 * Serves a signed-in customer's online orders and invoices, together with purchases made in
 * stores. Online orders are reached through ownOrders and ownOrder, which tie each request to the
 * customer's id; store purchases come from afterSales under the same id. Lists are cut into pages
 * and leave out nested goods, which the routes for a single order return.
 */
import type {FastifyInstance, FastifyRequest} from 'fastify';

import {refuse} from '../../core/refusals';
import {queryText, requireCustomer} from '../../core/requests';
import {invoicePdf} from '../../world/orders/invoices';
import {makePdf} from '../../world/orders/pdf';
import type {StoredOrder} from '../../world/orders/StoredOrder';
import type {World} from '../../world/World';
import {pageOf} from '../pageOf';

const PAGE_SIZE = 5;

export function registerOnlineOrders(app: FastifyInstance, {afterSales, orders}: World) {
  const ownOrders = (request: FastifyRequest) => orders.of(requireCustomer(request).id);

  const ownOrder = (request: FastifyRequest, key: string | undefined): StoredOrder => {
    const stored = orders.find(key ?? '');
    // An order that doesn't exist and one that belongs to somebody else end in the same 404. The
    // optional chaining covers the first case, as undefined never equals the customer's id.
    if (stored?.customerId !== requireCustomer(request).id) {
      throw refuse(404, 'Comanda nu a fost găsită.');
    }
    return stored;
  };

  app.get('/oms/orders', async request => {
    const {items, ...meta} = pageOf(request, ownOrders(request), PAGE_SIZE);
    return {orders: items.map(({order: {suborders, ...order}}) => order), meta};
  });

  app.get<{Params: {id: string}}>('/oms/orders/:id', async request => ({
    order: ownOrder(request, request.params.id).order,
  }));

  app.put<{Params: {id: string}}>('/oms/orders/:id/cancel', async request => {
    const stored = ownOrder(request, request.params.id);
    // These states are final here, so cancelling an order twice is refused the second time.
    if (['delivered', 'completed', 'canceled'].includes(stored.order.status_code)) {
      throw refuse(400, 'Comanda nu mai poate fi anulată.');
    }
    orders.moveOn(stored, 'canceled');
    return {};
  });

  app.get('/oms/invoices', async request => ({
    invoices: ownOrder(request, queryText(request, 'increment_id')).invoices,
  }));

  app.get<{Params: {id: string}}>('/oms/invoices/:id/download', async request => {
    // An id that isn't a number becomes NaN, which equals nothing, so it finds no invoice.
    const id = Number(request.params.id);
    // The source decides where the id is looked up, in store purchases or in online orders. An
    // unknown store purchase gives an empty object, whereas an unknown online invoice gives 404.
    if (queryText(request, 'source') === 'offline') {
      const {storePurchases} = afterSales.of(requireCustomer(request).id);
      const purchase = storePurchases.find(known => Number(known.id) === id);
      return purchase
        ? {
            invoice: {
              pdf_file: makePdf([
                `BON FISCAL ${purchase.increment_id}`,
                `Magazin: ${purchase.store_name ?? ''}`,
                `Data: ${purchase.date.slice(0, 10)}`,
                ...purchase.items.map(item => `${item.qty_ordered} x ${item.product_name}`),
                `TOTAL: ${purchase.total} lei`,
              ]),
            },
          }
        : {};
    }
    const stored = ownOrders(request).find(({invoices}) => invoices.some(invoice => invoice.id === id));
    if (!stored) {
      throw refuse(404, 'Factura nu există.');
    }
    // An invoice listed in withoutPdf still answers normally, with an empty text in place of the
    // document.
    return {invoice: {pdf_file: stored.withoutPdf.includes(id) ? '' : invoicePdf(stored, id)}};
  });

  app.get('/oms/offline_invoices', async request => {
    const {storePurchases} = afterSales.of(requireCustomer(request).id);
    const {items, ...meta} = pageOf(request, storePurchases, PAGE_SIZE);
    return {invoices: items.map(({items: _products, ...invoice}) => invoice), meta};
  });

  app.get<{Params: {number: string}}>('/oms/offline-orders/:number', async request => {
    const {storePurchases} = afterSales.of(requireCustomer(request).id);
    const purchase = storePurchases.find(({increment_id}) => increment_id === request.params.number);
    if (!purchase) {
      throw refuse(404, 'Bonul nu a fost găsit.');
    }
    return {order: {items: purchase.items}};
  });
}
