import type {OrderState} from '../../../src/models/orders';
import {toLei} from '../money';
import type {World} from '../World';
import {issueInvoices, trackParcels} from './invoices';
import {giveBack} from './singleUnits';
import {isUnderWay, setState, type StoredOrder} from './StoredOrder';

/** All orders of the shop, latest first. */
export class OrderBook {
  private readonly orders: StoredOrder[] = [];
  private lastId = 700_100;

  constructor(private readonly shop: Pick<World, 'now' | 'catalogue' | 'mailbox' | 'vouchers'>) {}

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

  /** What happens to an order in the back office and on its way; with a seller, to that seller's part alone. */
  moveOn(stored: StoredOrder, state: OrderState, sellerId?: number) {
    setState(stored, state, sellerId);
    const {status_code} = stored.order;
    if (status_code === 'canceled') {
      giveBack(stored.singleUnits.splice(0), this.shop);
    } else if (isUnderWay(status_code) && stored.invoices.length === 0) {
      this.confirm(stored, this.shop.now());
    }
    trackParcels(stored);
  }

  /** The order is paid, or will be at the door: its papers are written, its gift cards sent, a code for each. */
  confirm(stored: StoredOrder, at: Date) {
    issueInvoices(stored, at);
    for (const {giftCard, quantity} of stored.lines) {
      for (let card = 0; giftCard && card < quantity; card++) {
        this.shop.mailbox.sendGiftCard(
          giftCard.to_email,
          this.shop.vouchers.issueGiftCard(toLei(giftCard.value)),
        );
      }
    }
  }

  /** The latest order of all, whoever placed it. */
  get latest(): StoredOrder | undefined {
    return this.orders[0];
  }

  /**
   * A payment page came to its end, or a transfer arrived. A paid order goes on its way, an unpaid one waits for
   * another try.
   */
  settlePayment(key: string, isPaid: boolean) {
    const order = this.find(key);
    if (order && isPaid && order.invoices.length === 0 && order.order.status_code !== 'canceled') {
      this.moveOn(order, 'registered');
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
