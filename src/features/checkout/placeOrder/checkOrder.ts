import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {CustomerTypeEnum} from '@/constants/enums';
import {
  cartHasFundVoucher,
  hasUnavailableProduct,
  isCartEmpty,
  isVirtualCart,
} from '@/features/cart/model/cartContents';
import {currentCart} from '@/features/cart/model/currentCart';
import type {Cart} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import {navigateTo, openCart} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {readCart} from '@/state/cart/readCart';
import type {CartSelection} from '@/state/cartSelection/types';
import {isSameRecord} from '@/utils/cart';
import {toBani} from '@/utils/prices';

import {setBillingAddressApi, setPaymentApi, setShippingAddressApi} from '../checkoutPosts';
import {orderOfCart} from './orderOfCart';
import {renewPayment} from './renewPayment';
import {buildCartAddress, hasPlace} from '../delivery/cartAddress';
import {chosenDelivery} from '../delivery/chosenDelivery';
import {deliveryOffers} from '../delivery/deliveryOffers';
import {fetchPaymentMethods, getPaymentMethods} from '../payment/paymentMethods';

type Address = CustomerAddress | null | undefined;

const storeIn = (address: Address) => String(address?.store_location_id ?? address?.warehouse_id ?? '');

/** A store pickup is identified by its store: the backend may add the customer's address to it. */
const isSameDestination = (shown: Address, present: Address): boolean =>
  storeIn(shown) === storeIn(present) && (!hasPlace(shown) || isSameRecord(shown, present));

/**
 * False once the shopper has been told that the order wasn't sent, or the session has ended. Call it after each answer:
 * the time limit starts again.
 */
type IsWanted = () => boolean;

/**
 * The backend's current cart: each change puts it into the store, even a failed one. Undefined if there is
 * nothing to order, because the session has ended or the cart was ordered or emptied in another window.
 */
function cartToOrder(isWanted: IsWanted): Cart | undefined {
  const cart = isWanted() ? currentCart() : null;
  if (cart && isCartEmpty(cart)) {
    addMessage(
      'Cosul tau este acum gol. Daca ai trimis deja comanda, o gasesti in contul tau si in emailul de confirmare.',
      'info',
    );
    return undefined;
  }
  return cart ?? undefined;
}

function reportUnsavedAddress(
  kind: 'livrare' | 'facturare',
  step: 'CartDeliveryScreen' | 'CartBillingScreen',
) {
  addMessage(
    `Adresa de ${kind} aleasa nu a putut fi salvata, asa ca nu am trimis comanda.`,
    'error',
    'Verifica adresa',
    () => navigateTo(step),
  );
}

/** Saves the shown delivery to the cart again. Resolves with the cart if it can be ordered like that. */
async function checkDelivery(
  seen: Cart,
  choices: CartSelection,
  isWanted: IsWanted,
): Promise<Cart | undefined> {
  const {showRegionalDelivery} = deliveryOffers(seen, choices.allPaymentMethods);
  const delivery = chosenDelivery(choices.deliveryMethod, showRegionalDelivery);
  const address = [delivery.address, seen.shipping_address].find(hasPlace);
  const {plannedShippingDate: day} = choices.deliveryMethod;
  const shown = buildCartAddress({...delivery, address});
  // null for a day that is no longer offered, which the cart's address still has.
  const isPlanned = delivery.type === 'internal' && (day ?? shown.delivery_date);
  const isSaved = await setShippingAddressApi({...shown, ...(isPlanned && {delivery_date: day})});
  const cart = cartToOrder(isWanted);
  if (!cart) {
    return undefined;
  }
  if (hasUnavailableProduct(cart)) {
    addMessage(
      'Ai in cos produse indisponibile. Te rugam sa le stergi pentru a continua.',
      'error',
      'Inapoi in cos',
      openCart,
    );
    return undefined;
  }
  if (cart.shipping_method !== seen.shipping_method) {
    void fetchPaymentMethods();
    addMessage('Ne pare rau, metoda de livrare selectata nu mai este disponibila.');
    navigateTo(ScreenRoutes.CartDeliveryScreen);
    return undefined;
  }
  if (!isSaved && !isSameDestination(shown, cart.shipping_address)) {
    reportUnsavedAddress('livrare', 'CartDeliveryScreen');
    return undefined;
  }
  return cart;
}

/** Saves the shown billing address and payment method again. Resolves with the cart as it would be ordered. */
async function checkBilling(
  seen: Cart,
  {billingMethod, selectedPaymentMethod}: CartSelection,
  isWanted: IsWanted,
): Promise<Cart | undefined> {
  const shown = [billingMethod.address, seen.billing_address].find(hasPlace);
  const billed = shown && (await setBillingAddressApi(shown));
  if (shown && !billed && !isSameRecord(shown, currentCart()?.billing_address)) {
    if (cartToOrder(isWanted)) {
      reportUnsavedAddress('facturare', 'CartBillingScreen');
    }
    return undefined;
  }
  const isPaidInStore = billed?.payment_method?.payment_code === 'pay_in_store';
  if (billed && selectedPaymentMethod && !isPaidInStore && isWanted()) {
    await setPaymentApi(selectedPaymentMethod);
  }
  return cartToOrder(isWanted);
}

const contentOf = (cart: Cart): string =>
  orderOfCart(cart)
    .items.map(({sku, seller_id, quantity}) => `${sku} ${seller_id} ${quantity}`)
    .sort()
    .join();

/** Whether the cart is still what the shopper has seen. If not, says what has changed. */
async function isAsSeen(cart: Cart, seen: Cart, destination = seen.shipping_address): Promise<boolean> {
  if (toBani(cart.total) !== toBani(seen.total)) {
    addMessage('Valoarea cosului a suferit modificari.');
    // Until then the order can't be sent again: the method may not be possible any more, and the payment step, still
    // mounted below the summary, has to select the instalments of the new total.
    await getPaymentMethods();
    return false;
  }
  if (contentOf(cart) !== contentOf(seen)) {
    addMessage('Produsele din cos s-au modificat intre timp. Te rugam sa le verifici.');
    return false;
  }
  if (!isSameDestination(destination, cart.shipping_address)) {
    addMessage('Adresa de livrare s-a modificat intre timp. Te rugam sa o verifici.');
    return false;
  }
  if (cart.payment_method?.payment_code !== seen.payment_method?.payment_code) {
    addMessage('Metoda de plata s-a modificat intre timp. Te rugam sa o verifici.');
    return false;
  }
  return true;
}

/**
 * Whether the cart can be ordered as the shopper sees it. A refused address or payment method is reported,
 * but prevents the order only if the cart then contains another one than is shown.
 */
export async function checkOrder(seen: Cart, choices: CartSelection, isWanted: IsWanted): Promise<boolean> {
  const billing = seen.billing_address ?? choices.billingMethod.address;
  if (cartHasFundVoucher(seen) && billing?.customer_type === CustomerTypeEnum.legalEntity) {
    addMessage(
      'Ne pare rau, cupoanele AFM “Rabla pentru electrocasnice” pot fi folosite doar de catre persoane fizice.',
    );
    return false;
  }
  const delivered = isVirtualCart(seen) ? seen : await checkDelivery(seen, choices, isWanted);
  const cart = delivered && (await checkBilling(seen, choices, isWanted));
  return (
    cart !== undefined &&
    (await isAsSeen(cart, seen, delivered?.shipping_address)) &&
    (await renewPayment(cart, isWanted))
  );
}

/** The same for the older checkout, whose steps have saved all choices: only the cart itself may have changed. */
export async function checkOlderOrder(seen: Cart, isWanted: IsWanted): Promise<boolean> {
  try {
    await readCart();
  } catch {
    if (isWanted()) {
      addMessage('Nu am putut verifica cosul, asa ca nu am trimis comanda. Te rugam sa reincerci.');
    }
    return false;
  }
  const cart = cartToOrder(isWanted);
  if (!cart || !(await isAsSeen(cart, seen))) {
    return false;
  }
  if (!isSameRecord(cart.billing_address, seen.billing_address)) {
    addMessage('Adresa de facturare s-a modificat intre timp. Te rugam sa o verifici.');
    return false;
  }
  return renewPayment(cart, isWanted);
}
