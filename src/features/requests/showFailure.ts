import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {CART_REDIRECT_STATUSCODE} from '@/constants/constants';
import {hasStatus} from '@/gateway/hasStatus';
import {openCart} from '@/navigation/navigate';

import {failureText} from './failureText';

/**
 * Shows why what the shopper pressed has failed. If the reason is that the cart has changed, the message has a button to
 * the cart.
 */
export function showFailure(error: unknown, fallback?: string) {
  const message = failureText(error, fallback);
  if (!message) {
    return;
  }
  if (hasStatus(error, CART_REDIRECT_STATUSCODE)) {
    addMessage(message, 'error', 'Inapoi in cos', openCart);
  } else {
    addMessage(message);
  }
}
