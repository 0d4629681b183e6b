import {issueInvoices} from './invoices';
import {setState, type StoredOrder} from './StoredOrder';

/** All orders of the shop, latest first. */
export class OrderBook {
  private readonly orders: StoredOrder[] = [];
  private lastId = 700_100;

  constructor(private readonly now: () => Date) {}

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
      issueInvoices(order, this.now());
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
