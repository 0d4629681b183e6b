/*
 * Refuses a cart that can't become an order, throwing at the first failed check, so the order of
 * the checks decides which message a cart with several problems gets. Refusals carry BACK_TO_CART
 * when the contents of the cart are at fault and 400 when a choice made at checkout is. It reads
 * the stored cart for the customer's choices and the drawn cart for stock, sums and stores, so
 * both must describe the same state. Payment comes last and is left to paymentObstacle.
 */
import {paymentObstacle} from './methods';
import type {Cart} from '../../../src/models/cart';
import {refuse} from '../../core/refusals';
import {FUND_VOUCHER_SKU, isEmpty, type StoredCart} from '../../world/carts/StoredCart';
import {productsIn} from '../../world/orders/singleUnits';
import type {World} from '../../world/World';

const BACK_TO_CART = 442;
const FROM_STORE = ['reservation', 'reservation_with_same_day_delivery', 'regional_delivery'];

/**
 * Checks the whole cart again before the order, because stock, vouchers and stores may have changed since
 * they were chosen. Throws a refusal.
 */
export function checkCart(stored: StoredCart, cart: Cart, world: World) {
  if (isEmpty(stored)) {
    throw refuse(BACK_TO_CART, 'Coșul tău este gol.');
  }
  const parts = [...Object.values(cart.cart_items ?? {}), ...Object.values(cart.bundle_items ?? {})];
  if (parts.some(part => part.disabled)) {
    throw refuse(BACK_TO_CART, 'Ai în coș produse indisponibile. Te rugăm să le ștergi pentru a continua.');
  }
  if (cart.sub_total < (cart.sub_total_min_amount_restriction ?? 0)) {
    throw refuse(
      BACK_TO_CART,
      `Valoarea minimă a unei comenzi este de ${cart.sub_total_min_amount_restriction} de lei.`,
    );
  }
  if (!cart.virtual && !stored.delivery) {
    throw refuse(400, 'Alege modul de livrare.');
  }
  if (stored.delivery?.method === 'internal' && !cart.available_online) {
    throw refuse(BACK_TO_CART, 'Un produs din coș poate fi ridicat doar din magazin.');
  }
  if (stored.delivery?.method === 'abroad_delivery') {
    if (!cart.available_for_abroad_delivery) {
      throw refuse(BACK_TO_CART, 'Produsele din coș nu pot fi livrate în străinătate.');
    }
    if (!stored.delivery.carrierOffer) {
      throw refuse(400, 'Alege opțiunea de livrare în străinătate.');
    }
  }
  if (!cart.virtual && stored.delivery && FROM_STORE.includes(stored.delivery.method)) {
    const {store_location_id, warehouse_id} = stored.delivery.address;
    // The warehouse wins over the store when the address has both. The id is turned into text
    // because the list is searched for strings, and a cart without a list of stores is refused.
    if (!cart.available_stores?.includes(String(warehouse_id ?? store_location_id))) {
      throw refuse(400, 'Magazinul ales nu are toate produsele din coș. Te rugăm să alegi alt magazin.');
    }
  }
  if (!stored.billing?.first_name || !stored.billing.last_name) {
    throw refuse(400, 'Completează adresa de facturare.');
  }
  const services = productsIn(cart).flatMap(line => line.child_items ?? []);
  if (stored.billing.customer_type === 2 && services.some(({sku}) => sku === FUND_VOUCHER_SKU)) {
    throw refuse(400, 'Cupoanele AFM pot fi folosite doar de persoane fizice.');
  }
  // A cart without a chosen method is tested as no_payment_required, which is offered only when
  // nothing is left to pay. So a free cart passes, and any other is asked to choose a method.
  const obstacle = paymentObstacle(stored.payment?.payment_code ?? 'no_payment_required', stored, world);
  if (obstacle) {
    throw refuse(400, stored.payment ? obstacle : 'Alege metoda de plată.');
  }
}
