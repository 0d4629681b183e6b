import {countedPage} from '@/features/requests/countedPage';
import {Services} from '@/gateway/services/Services';
import type {Id} from '@/models/common';

/** Where an order was placed: in the shop or in a store. */
export type OrderSource = 'online' | 'offline';

export const ordersKey = (source: OrderSource) => ['orders', source];

/** Whatever a change may concern: an order that a web page has opened is cached under its number, not its id. */
export const allOrdersKey = ['order'];

/** An online order, and what belongs to it. */
export const orderKey = (orderId: Id) => [...allOrdersKey, orderId];

export async function loadOrdersPage(page: number) {
  const {data} = await Services.myAccountService.getOnlineOrders({params: {page_no: page}});
  return countedPage(data.orders, data.meta);
}

export async function loadPurchasesPage(page: number) {
  const {data} = await Services.myAccountService.getOfflineOrders({params: {page_no: page}});
  return countedPage(data.invoices, data.meta);
}

export const loadOrder = async (orderId: Id) =>
  (await Services.myAccountService.myOrders.getOrderDetails(orderId)).data.order;

/** The invoices of an online order, by the number that customers know. */
export const loadInvoices = async (orderNumber: string) =>
  (await Services.myAccountService.myOrders.getOrderInvoices(orderNumber)).data.invoices ?? [];

/** The products bought in a store; null if the backend doesn't know them. */
export const loadBoughtProducts = async (orderNumber: string) =>
  (await Services.myAccountService.getOfflineOrderDetails(orderNumber)).data.order.items ?? null;

/** An invoice's PDF in Base64. It is missing until the invoice has been generated. */
export const loadInvoicePdf = async (invoiceId: Id, source: OrderSource) =>
  (await Services.myAccountService.myOrders.downloadInvoice(invoiceId, source)).data.invoice?.pdf_file;
