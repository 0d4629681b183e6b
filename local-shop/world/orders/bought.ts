import type {OrderItem, Suborder} from '../../../src/models/orders';
import {GIFT_CARD_SKU} from '../carts/StoredCart';
import {packagingDeposit} from '../delivery';
import type {World} from '../World';
import type {StoredOrder} from './StoredOrder';

/** One product that a customer has bought and received. */
export interface Bought {
  order: StoredOrder;
  suborder: Suborder;
  item: OrderItem;
}

const DAY = 86_400_000;

/** What a customer ordered in the last days and has: things that can go back or break, so no services, codes or drinks. */
export function boughtWithin(days: number, customerId: number, {orders, catalogue, now}: World): Bought[] {
  const since = now().getTime() - days * DAY;
  const isGoods = ({product_sku}: OrderItem) => {
    const product = catalogue.product(product_sku);
    return (
      product?.type_id === 'simple' &&
      product.attribute_set_id !== 9 &&
      product_sku !== GIFT_CARD_SKU &&
      packagingDeposit(product) === 0
    );
  };
  return orders
    .of(customerId)
    .filter(({order}) => Date.parse(order.created_at) >= since)
    .flatMap(order =>
      order.order.suborders
        .filter(({status_code}) => status_code === 'completed')
        .flatMap(suborder => suborder.items.filter(isGoods).map(item => ({order, suborder, item}))),
    );
}

/** "31.01.2027", for dates that the app shows as they come. */
export const shownDate = (iso: string) => iso.slice(0, 10).split('-').reverse().join('.');
