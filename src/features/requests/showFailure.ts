import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {CART_REDIRECT_STATUSCODE} from '@/constants/constants';
import {failureMessage} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import {openCart} from '@/navigation/navigate';

/**
 * Shows the server's message for a failed request. A lost connection is reported by the app itself, so it is ignored
 * here. If the request failed because the cart has changed, the message has a button to the cart.
 */
export function showFailure(error: unknown, fallback?: string) {
  const message = failureMessage(error, fallback);
  if (!message) {
    return;
  }
  if (hasStatus(error, CART_REDIRECT_STATUSCODE)) {
    addMessage(message, 'error', 'Inapoi in cos', openCart);
  } else {
    addMessage(message);
  }
}
