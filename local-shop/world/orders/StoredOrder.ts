import type {SingleUnit} from './singleUnits';
import type {Invoice, Order, OrderState, Suborder} from '../../../src/models/orders';
import type {StoredLine, StoredPack} from '../carts/StoredCart';

export interface StoredOrder {
  order: Order & {suborders: Suborder[]};
  customerId?: number;
  /** Empty when only a consultant knows the customer. */
  email: string;
  /** Money can go back to the card; else a refund needs a bank account. */
  isPaidByCard: boolean;
  /** What a reorder brings back into the cart. */
  lines: StoredLine[];
  packs: StoredPack[];
  /** What comes back to the shelves when the order is cancelled. */
  singleUnits: SingleUnit[];
  invoices: Invoice[];
  /** Invoices whose PDF the shop has not made yet. */
  withoutPdf: number[];
}

/** Sorted by how far an order has come. */
export const ORDER_LABELS: Record<OrderState, string> = {
  registered: 'Comanda inregistrata',
  processing: 'Comanda inregistrata',
  manually_confirm: 'Comanda inregistrata',
  partially_confirmed: 'Comanda inregistrata',
  fully_confirmed: 'Comanda inregistrata',
  preorder_new: 'Comanda inregistrata',
  preorder_confirmed: 'Comanda inregistrata',
  preorder_released: 'Comanda inregistrata',
  pending_payment: 'Plata in asteptare',
  on_hold: 'Comanda in asteptare',
  delivered: 'Comanda confirmata',
  completed: 'Comanda livrata',
  canceled: 'Comanda anulata',
};

const STATES = Object.keys(ORDER_LABELS) as OrderState[];

export const isOrderState = (text: string): text is OrderState => STATES.some(state => state === text);

/** Paid, or to be paid at the door: from here on an order has invoices. */
export const isUnderWay = (state: OrderState) => !['pending_payment', 'on_hold', 'canceled'].includes(state);

/** Without a seller, all parts of the order change. The order itself is as far as its slowest part. */
export function setState({order}: StoredOrder, state: OrderState, sellerId?: number) {
  const label = (part: Pick<Order, 'status' | 'status_code'>, code: OrderState) =>
    Object.assign(part, {status_code: code, status: ORDER_LABELS[code]});
  order.suborders
    .filter(({seller_id}) => sellerId === undefined || seller_id === sellerId)
    .forEach(part => label(part, state));
  const [slowest] = order.suborders
    .map(({status_code}) => status_code)
    .sort((one, other) => STATES.indexOf(one) - STATES.indexOf(other));
  label(order, slowest);
}
