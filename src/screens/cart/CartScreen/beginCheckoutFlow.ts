import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {hasUnavailableProduct} from '@/features/cart/model/cartContents';
import {currentCart} from '@/features/cart/model/currentCart';
import {isBelowMinimumOrder} from '@/features/checkout/isBelowMinimumOrder';
import {prepareFirstStep} from '@/features/checkout/prepareFirstStep';
import type {Cart} from '@/models/cart';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {socialSdk} from '@/platform/socialSdk';
import {getAuthInfoState} from '@/state/selectors';
import {store} from '@/state/store';
import {CURRENCY_CODE_PARAM_VALUE} from '@/tracking/eventNames';

function reportCheckout({cart_items, total}: Cart) {
  const skus = Object.values(cart_items ?? {}).map(({sku}) => sku);
  socialSdk.logEvent('InitiatedCheckout', {
    content_ids: skus,
    content_type: 'product',
    value: total,
    currency: CURRENCY_CODE_PARAM_VALUE,
    num_items: skus.length,
  });
}

/**
 * Opens the first checkout step for this customer and cart, or shows why the cart can't be ordered. Returns false when
 * nothing has begun: the order would be too small, or a guest has to sign in first.
 */
export function beginCheckoutFlow(): boolean {
  const cart = currentCart();
  const customer = getAuthInfoState(store.getState())?.customer;
  if (!cart || isBelowMinimumOrder(cart)) {
    return false;
  }
  if (!customer) {
    navigateTo(ScreenRoutes.CartAuthScreen);
    return false;
  }
  if (hasUnavailableProduct(cart)) {
    addMessage('Ai in cos produse indisponibile. Te rugam sa le stergi pentru a continua.');
  } else if (customer.sales_consultant_id || customer.type === 'telesales') {
    navigateTo(ScreenRoutes.CartConsultantAuthScreen);
  } else if (!customer.telephone) {
    navigateTo(ScreenRoutes.CartAuthScreen, {justWithPhoneValidation: true});
  } else {
    navigateTo(prepareFirstStep());
    reportCheckout(cart);
  }
  return true;
}
