import type {Invoice, Order, OrderState, Suborder} from '../../../src/models/orders';
import type {StoredLine, StoredPack} from '../carts/StoredCart';

export interface StoredOrder {
  order: Order & {suborders: Suborder[]};
  customerId?: number;
  email: string;
  /** What a reorder brings back into the cart. */
  lines: StoredLine[];
  packs: StoredPack[];
  invoices: Invoice[];
  /** Invoices whose PDF the shop has not made yet. */
  withoutPdf: number[];
}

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

export function setState({order}: StoredOrder, state: OrderState) {
  for (const part of [order, ...order.suborders]) {
    part.status_code = state;
    part.status = ORDER_LABELS[state];
  }
}

/** All orders of the shop, latest first. */
export class OrderBook {
  private readonly orders: StoredOrder[] = [];
  private lastId = 700_100;

  nextId(): number {
    return ++this.lastId;
  }

  add(order: StoredOrder) {
    this.orders.unshift(order);
  }

  of(customerId: number): StoredOrder[] {
    return this.orders.filter(order => order.customerId === customerId);
  }

  /** By number or by id: links carry the one, requests the other. */
  find(key: string): StoredOrder | undefined {
    return this.orders.find(({order}) => order.increment_id === key || String(order.id) === key);
  }

  /** A payment page came to its end. A paid order goes on its way, an unpaid one waits for another try. */
  settlePayment(key: string, isPaid: boolean) {
    const order = this.find(key);
    if (order?.order.status_code === 'pending_payment' && isPaid) {
      setState(order, 'registered');
    }
  }

  /** What a customer has bought, latest first. */
  purchases(customerId: number): {sku: string; name: string; image?: string; date: string}[] {
    return this.of(customerId)
      .filter(({order}) => order.status_code !== 'canceled' && order.status_code !== 'pending_payment')
      .flatMap(({order}) =>
        order.suborders.flatMap(({items}) =>
          items.map(item => ({
            sku: item.product_sku,
            name: item.product_name,
            image: item.additional_data.image_url,
            date: order.registered_at,
          })),
        ),
      );
  }
}
