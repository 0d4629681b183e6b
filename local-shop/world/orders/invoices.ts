/*
 * Writes the invoices of a stored order, keeps their parcel status in step with the suborders, and
 * renders a single invoice as a PDF. An invoice takes over the id of its suborder, and the other
 * two functions match them by it. Invoices have to be issued before parcels can be tracked.
 */
import {randomUUID} from 'node:crypto';

import {makePdf} from './pdf';
import type {StoredOrder} from './StoredOrder';

/** Each seller writes an invoice of its own and sends its own parcel. */
export function issueInvoices(stored: StoredOrder, at: Date) {
  const {order} = stored;
  // Replaces the whole array, so a repeated call would give every invoice a new token and date.
  stored.invoices = order.suborders.map((suborder, index) => ({
    id: suborder.id,
    date: at.toISOString(),
    online: true,
    awb_number: `70${suborder.id}`,
    awb_carrier: index === 0 ? 'Curier Rapid' : 'Curier Standard',
    total: suborder.grand_total,
    token: randomUUID(),
    online_sale_id: `${order.id}-${suborder.seller_id}`,
    name: `Factura ${suborder.increment_id}`,
  }));
  // The new entries have no awb_status yet; this fills it in from the present state of each
  // suborder.
  trackParcels(stored);
}

/** Parcels are as far as the part of the order that they bring. */
export function trackParcels({order, invoices}: StoredOrder) {
  for (const {id, status_code} of order.suborders) {
    const parcel = invoices.find(invoice => invoice.id === id);
    // OrderBook.moveOn calls this after every change of state, also while an unpaid order has no
    // invoices.
    if (parcel) {
      // Here `delivered` means handed to the courier; only `completed` counts as arrived.
      parcel.awb_status =
        status_code === 'completed' ? 'Livrat' : status_code === 'delivered' ? 'La curier' : 'În pregătire';
    }
  }
}

export function invoicePdf({order, invoices}: StoredOrder, invoiceId: number): string {
  const suborder = order.suborders.find(({id}) => id === invoiceId);
  // An id without a suborder has no items to print, so a short document takes its total from the
  // invoice itself.
  if (!suborder) {
    const document = invoices.find(({id}) => id === invoiceId);
    return makePdf([
      `DOCUMENT ${invoiceId}`,
      `Comanda: ${order.increment_id}`,
      `TOTAL: ${document?.total.toFixed(2)} lei`,
    ]);
  }
  // A company goes before the person's name; an empty company counts as none.
  const {billing_address: buyer} = order;
  return makePdf([
    `FACTURA ${suborder.increment_id}`,
    `Data: ${order.registered_at.slice(0, 10)}`,
    '',
    `Vanzator: ${suborder.seller_name}`,
    `Cumparator: ${buyer?.company || `${buyer?.firstname} ${buyer?.lastname}`}, ${buyer?.street}`,
    '',
    ...suborder.items.map(
      item => `${item.qty_ordered} x ${item.product_name}: ${item.row_total.toFixed(2)} lei`,
    ),
    '',
    `Transport: ${(suborder.shipping_amount ?? 0).toFixed(2)} lei`,
    `TOTAL: ${suborder.grand_total.toFixed(2)} lei`,
  ]);
}
