import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {CART_REDIRECT_STATUSCODE} from '@/constants/constants';
import {isVirtualCart} from '@/features/cart/model/cartContents';
import {currentCart, currentChoices} from '@/features/cart/model/currentCart';
import {hasStatus} from '@/gateway/hasStatus';
import {LONGEST_SILENCE, orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Cart, ShippingMethod} from '@/models/cart';
import type {CheckoutPaymentMethod, PaymentMethodData} from '@/models/payments';
import {cartInData, changeCart} from '@/state/cart/changeCart';
import {setAllPaymentMethods, updatePaymentMethods, updatePaymentType} from '@/state/cartSelection/actions';
import {loadingFinish} from '@/state/general/actions';
import {getConsultantModeCustomer} from '@/state/selectors';
import {store} from '@/state/store';
import {eventParams} from '@/tracking/eventParams';
import {trackAddPaymentInfo} from '@/tracking/tracking';

import {choiceAmong, methodsFor} from './paymentChoice';
import {showUnsaved} from '../checkoutPosts';
import {chosenDelivery} from '../delivery/chosenDelivery';
import {deliveryOffers} from '../delivery/deliveryOffers';

/** Requests the payment methods that the cart can be paid with. */
export async function fetchPaymentMethods(): Promise<CheckoutPaymentMethod[] | undefined> {
  try {
    const {data} = await orvikAxiosInstance.get<{paymentMethods?: CheckoutPaymentMethod[]}>(
      'checkout/cart/paymentMethod',
      // The steps wait for it below the app-wide loader, which covers even the Back button.
      {timeout: LONGEST_SILENCE},
    );
    if (data.paymentMethods) {
      store.dispatch(setAllPaymentMethods(data.paymentMethods));
    }
    return data.paymentMethods;
  } catch {
    return undefined;
  }
}

/** Offers the methods that are possible for a delivery method. A selected one that isn't among them is deselected. */
export function setPaymentMethods(
  methods: CheckoutPaymentMethod[] | null | undefined,
  deliveryType: ShippingMethod | null,
) {
  if (!methods) {
    return;
  }
  const choices = currentChoices();
  const {showRegionalDelivery} = deliveryOffers(currentCart(), choices.allPaymentMethods);
  const {type} = chosenDelivery({...choices.deliveryMethod, type: deliveryType}, showRegionalDelivery);
  // Nothing of a virtual cart is delivered: the type is that of an earlier cart.
  const offered = methodsFor(methods, isVirtualCart(currentCart()) ? 'internal' : type);
  if (offered) {
    store.dispatch(updatePaymentMethods(offered));
  }
  // A consultant's cart can still have the previous client's method, with personal data.
  const ofCart = getConsultantModeCustomer(store.getState()) ? null : currentCart()?.payment_method;
  const choice = choiceAmong(offered ?? [], choices.selectedPaymentMethod, ofCart);
  store.dispatch(updatePaymentType(choice));
}

/** Requests the methods again and offers those that are possible for the chosen delivery. */
export async function getPaymentMethods() {
  const methods = await fetchPaymentMethods();
  setPaymentMethods(methods, currentChoices().deliveryMethod.type);
  return methods;
}

/** Saves the payment method to the cart. Resolves with whether the backend has stored it. */
export async function updateCartPaymentMethod(payment: PaymentMethodData): Promise<boolean> {
  try {
    await changeCart(
      () => orvikAxiosInstance.post<{data: Cart}>('/checkout/cart/paymentMethod', payment),
      cartInData,
    );
    const cart = currentCart();
    if (cart?.payment_method?.payment_code !== payment.payment_code) {
      addMessage('A aparut o eroare');
      return false;
    }
    trackAddPaymentInfo(cart, eventParams(null, 'checkout'));
    return true;
  } catch (error) {
    showUnsaved(error);
    if (!hasStatus(error, CART_REDIRECT_STATUSCODE)) {
      // The method may no longer be offered.
      await getPaymentMethods();
    }
    return false;
  } finally {
    store.dispatch(loadingFinish());
  }
}
