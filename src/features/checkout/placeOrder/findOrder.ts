import {currentCart} from '@/features/cart/model/currentCart';
import {loadOrdersPage} from '@/features/orders/orderRequests';
import type {Cart} from '@/models/cart';
import type {Order} from '@/models/orders';
import type {PlacedOrder} from '@/models/payments';
import {hasStoredToken} from '@/state/cart/cartToken';
import {inTime} from '@/state/cart/changeCart';
import {hasProductChange} from '@/state/cart/productChanges';
import {readCart} from '@/state/cart/readCart';
import {getAuthInfoState, getOrderId} from '@/state/selectors';
import {store} from '@/state/store';
import {toBani} from '@/utils/prices';
import {readDate} from '@/utils/readDate';

import type {KeptOrder} from './keptOrder';
import {orderOfCart} from './orderOfCart';

export const presentCustomerId = () => getAuthInfoState(store.getState())?.customer.id ?? null;

const latestOrders = async () => (await loadOrdersPage(1)).items;

/** In ms, because the shopper waits for the answer. */
const LONGEST_QUESTION = 5000;

/**
 * Whether an order is paid, according to the customer's list of orders. Undefined while that is out of reach. Guests have
 * no list: for all that the app knows, theirs isn't paid.
 */
export async function isOrderPaid(number: string): Promise<boolean | undefined> {
  if (presentCustomerId() === null) {
    return false;
  }
  const orders = await inTime<Order[] | undefined>(latestOrders(), () => undefined, LONGEST_QUESTION).catch(
    () => undefined,
  );
  const order = orders?.find(({increment_id}) => increment_id === number);
  return order && !['pending_payment', 'canceled'].includes(order.status_code);
}

const DAY = 24 * 60 * 60 * 1000; // ms

/** A whole day, because the device's clock may be wrong. */
const isRecent = ({created_at}: Order) => !(Date.now() - readDate(created_at).valueOf() > DAY);

/**
 * For the list of orders, latest first. Excludes the order that was confirmed before, which may have had
 * the same total.
 */
const isSameOrder = (listed: Order, sent: PlacedOrder) =>
  toBani(listed.grand_total) === toBani(sent.total) &&
  isRecent(listed) &&
  listed.increment_id !== getOrderId(store.getState());

function isStillInCart(cart: Cart | null, {items}: PlacedOrder): boolean {
  const present = cart ? orderOfCart(cart).items.map(({sku}) => sku) : [];
  return items.some(({sku}) => present.includes(sku));
}

/**
 * Looks for an order whose response was lost. Placing an order empties the cart, so null, for an order that wasn't
 * placed, means that its products are still there. Guests have no list of orders, so theirs is found without its number.
 * Throws if the backend can't tell, or if the shopper has changed the cart meanwhile.
 */
export async function findOrder(kept: KeptOrder): Promise<KeptOrder | null> {
  const {customerId, order: sent, isForClient} = kept;
  if (presentCustomerId() !== customerId || !(await hasStoredToken())) {
    throw new Error('The session that sent the order has ended');
  }
  await readCart();
  if (hasProductChange()) {
    throw new Error('The cart has changed since the order was sent');
  }
  if (isStillInCart(currentCart(), sent)) {
    return null;
  }
  const orders = customerId !== null && !isForClient ? await latestOrders().catch(() => []) : [];
  const order = orders.find(listed => isSameOrder(listed, sent));
  return order
    ? {
        ...kept,
        order: {...sent, increment_id: order.increment_id},
        isUnpaid: order.status_code === 'pending_payment',
      }
    : kept;
}
