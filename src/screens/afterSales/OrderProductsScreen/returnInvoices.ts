import {returnsKey} from '@/features/returns/returnRequests';
import {Services} from '@/gateway/services/Services';
import type {Id} from '@/models/common';
import type {ReturnEligibleItem, ReturnInvoice, ReturnSuborder} from '@/models/orders';

type InvoiceItem = NonNullable<ReturnInvoice['items']>[number];
type SuborderInvoice = ReturnInvoice & {increment_id: string};
/** `maxQty`: how many pieces the invoice has. */
export type FormattedItem = InvoiceItem & {maxQty?: number};
export type FormattedInvoice = Omit<SuborderInvoice, 'items'> & {items: FormattedItem[]};

/** The invoices of all parts of an order in one list. `answers` has one response for each part, in the same order. */
export const mapInvoices = (
  answers: readonly {invoices?: ReturnInvoice[]}[],
  suborders: readonly ReturnSuborder[],
): SuborderInvoice[] =>
  answers.flatMap(({invoices = []}, position) =>
    invoices.map(invoice => ({...invoice, increment_id: suborders[position].increment_id})),
  );

export const formatReceivedInvoices = (invoices: readonly SuborderInvoice[]): FormattedInvoice[] =>
  invoices.map(invoice => ({
    ...invoice,
    items: (invoice.items ?? []).map(item => ({...item, maxQty: item.qty})),
  }));

/** Converts an invoice's item to the record that the return form needs. */
export const toEligibleItem = (
  {id, item_name = '', image_url, maxQty = 1, title, image, quantity, sku = '', ...item}: FormattedItem,
  invoice: FormattedInvoice,
): ReturnEligibleItem => ({
  id,
  order_id: invoice.increment_id,
  invoice_id: invoice.id,
  title: title ?? item_name,
  sku,
  image: image ?? image_url,
  quantity: quantity ?? maxQty,
  quantity_returned: item.quantity_returned,
  resealed_code: item.resealed_code,
});

export const orderReturnsKey = (orderId: Id, source: string) => [...returnsKey, 'order', orderId, source];

/** An order's parts and what can be returned of them. */
export async function loadOrderReturns(orderId: Id, source: string) {
  const {myAccountService} = Services;
  const {suborders} = (await myAccountService.getReturnSuborders(orderId, source)).data.order;
  const answers = await Promise.all(
    suborders.map(({increment_id}) => myAccountService.getOrderInvoices(increment_id, source)),
  );
  const invoices = mapInvoices(
    answers.map(({data}) => data),
    suborders,
  );
  return {suborders, invoices: formatReceivedInvoices(invoices)};
}
