import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {CART_REDIRECT_STATUSCODE} from '@/constants/constants';
import {failureMessage} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import {openCart} from '@/navigation/navigate';

/**
 * Tells the customer why a request failed, in the server's words. A lost connection has a notice of its own, and
 * stays silent here. After a refusal because the cart has changed, the message leads back to the cart.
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
