import {randomUUID} from 'node:crypto';

import {emptyCart, type StoredCart} from './StoredCart';

/** Every cart of the shop: one for each customer, one for each guest who has put something into it. */
export class CartBook {
  private readonly byToken = new Map<string, StoredCart>();
  private readonly byCustomer = new Map<number, StoredCart>();
  private lastItemId = 100;

  /** A customer's own cart counts, whatever cart token comes with the request. */
  find(customerId: number | undefined, token: string | undefined): StoredCart | undefined {
    return customerId === undefined ? this.guestCart(token) : this.byCustomer.get(customerId);
  }

  guestCart(token: string | undefined): StoredCart | undefined {
    const cart = this.byToken.get(token ?? '');
    return cart?.customerId === undefined ? cart : undefined;
  }

  open(customerId: number | undefined, token: string | undefined): StoredCart {
    const known = this.find(customerId, token);
    if (known) {
      return known;
    }
    const cart = emptyCart(randomUUID(), customerId);
    this.byToken.set(cart.token, cart);
    if (customerId !== undefined) {
      this.byCustomer.set(customerId, cart);
    }
    return cart;
  }

  nextItemId(): number {
    return ++this.lastItemId;
  }
}
