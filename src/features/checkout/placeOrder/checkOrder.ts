import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {CustomerTypeEnum} from '@/constants/enums';
import type {Cart} from '@/models/cart';
import {navigateTo, openCart} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import type {CartSelection} from '@/state/cartSelection/types';
import {toBani} from '@/utils/prices';

import {buildCartAddress, hasPlace} from '../delivery/cartAddress';
import {chosenDelivery} from '../delivery/chosenDelivery';
import {
  cartHasFundVoucher,
  hasUnavailableProduct,
  isCartEmpty,
  isVirtualCart,
} from '@/features/cart/model/cartContents';
import {setBillingAddressApi, setPaymentApi, setShippingAddressApi} from '../checkoutPosts';
import {deliveryOffers} from '../delivery/deliveryOffers';
import {currentCart} from '@/features/cart/model/currentCart';
import {fetchPaymentMethods} from '../payment/paymentMethods';
import {showOrderMayBePlaced} from './orderMayBePlaced';

/**
 * The cart as the shop has it now, also after a change that was refused or whose answer was lost. Nothing when there is
 * none to order: the session has ended, or an earlier order went through unheard.
 */
function cartToOrder(): Cart | undefined {
  const cart = currentCart();
  if (cart && isCartEmpty(cart)) {
    showOrderMayBePlaced();
    return undefined;
  }
  return cart ?? undefined;
}

/** Tells the cart once more where it goes. False when it can't be ordered like that. */
async function checkDelivery(seen: Cart, choices: CartSelection): Promise<boolean> {
  const {showRegionalDelivery} = deliveryOffers(seen, choices.allPaymentMethods);
  const delivery = chosenDelivery(choices.deliveryMethod, showRegionalDelivery);
  const address = [delivery.address, seen.shipping_address].find(hasPlace);
  const {plannedShippingDate} = choices.deliveryMethod;
  await setShippingAddressApi({
    ...buildCartAddress({...delivery, address}),
    ...(delivery.type === 'internal' && plannedShippingDate && {delivery_date: plannedShippingDate}),
  });
  const cart = cartToOrder();
  if (!cart) {
    return false;
  }
  if (hasUnavailableProduct(cart)) {
    addMessage(
      'Ai in cos produse indisponibile. Te rugam sa le stergi pentru a continua.',
      'error',
      'Inapoi in cos',
      openCart,
    );
    return false;
  }
  if (cart.shipping_method !== seen.shipping_method) {
    void fetchPaymentMethods();
    addMessage('Ne pare rau, metoda de livrare selectata nu mai este disponibila.');
    navigateTo(ScreenRoutes.CartDeliveryScreen);
    return false;
  }
  return true;
}

/** The same for the invoice and the payment. False when the order would cost something else than the customer saw. */
async function checkTotal(
  seen: Cart,
  {billingMethod, selectedPaymentMethod}: CartSelection,
): Promise<boolean> {
  const address = [billingMethod.address, seen.billing_address].find(hasPlace);
  const billed = address ? await setBillingAddressApi(address) : undefined;
  const isPaidInStore = billed?.payment_method?.payment_code === 'pay_in_store';
  if (billed && selectedPaymentMethod && !isPaidInStore) {
    await setPaymentApi(selectedPaymentMethod);
  }
  const cart = cartToOrder();
  if (!cart) {
    return false;
  }
  if (toBani(cart.total) !== toBani(seen.total)) {
    void fetchPaymentMethods();
    addMessage('Valoarea cosului a suferit modificari.');
    return false;
  }
  return true;
}

/**
 * Whether the cart can be ordered as the customer saw it. Of a refused address or payment method the customer is told,
 * but they don't stop the order: the shop decides about it.
 */
export async function checkOrder(seen: Cart | null, choices: CartSelection): Promise<boolean> {
  if (!seen) {
    return true;
  }
  const billing = seen.billing_address ?? choices.billingMethod.address;
  if (cartHasFundVoucher(seen) && billing?.customer_type === CustomerTypeEnum.legalEntity) {
    addMessage(
      'Ne pare rau, cupoanele AFM “Rabla pentru electrocasnice” pot fi folosite doar de catre persoane fizice.',
    );
    return false;
  }
  return (isVirtualCart(seen) || (await checkDelivery(seen, choices))) && checkTotal(seen, choices);
}
