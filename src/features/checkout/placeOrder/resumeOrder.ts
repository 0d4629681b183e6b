import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {ORDER_PAID_PATH, pageOutcome} from '@/features/payment/paymentPages';
import {LONGEST_SILENCE} from '@/gateway/orvikAxiosInstance';
import {readCustomerToken} from '@/gateway/storedTokens';
import {openCart} from '@/navigation/navigate';
import {awaitOrder, finishOrder} from '@/state/cart/actions';
import {getCartInfoState} from '@/state/selectors';
import {customerSession} from '@/state/session/customerRequests';
import {store} from '@/state/store';

import {showKeptOrder} from './confirmOrder';
import {isOrderPaid, presentCustomerId} from './findOrder';
import {keptOrder, withoutOtherTabs} from './keptOrder';
import {isOrderAnswerAwaited} from './sendOrder';
import {MAY_BE_PLACED, settleOrder} from './settleOrder';

/**
 * A stored token means that the customer is signed in, but the customer's record may still be loading, or the session
 * may turn out to have ended.
 */
async function untilCustomerIsKnown() {
  const session = customerSession();
  const isKnown = () => presentCustomerId() !== null || customerSession() !== session;
  if (!isKnown() && (await readCustomerToken())) {
    await new Promise<void>(resolve => {
      const stopListening = store.subscribe(() => {
        if (isKnown()) {
          stopListening();
          resolve();
        }
      });
    });
  }
}

/**
 * Shows the shopper an order that was sent before the page was reloaded or the shop was closed for maintenance.
 * `openedBy`: the address that has opened the app, such as the one at which a payment ends. Any app can open that, so it
 * proves no payment, but the shop may not have heard of one yet.
 */
export async function resumeOrder(openedBy?: string | null) {
  if (!keptOrder() || isOrderAnswerAwaited()) {
    return;
  }
  await withoutOtherTabs(async () => undefined);
  await untilCustomerIsKnown();
  const kept = keptOrder();
  if (!kept || getCartInfoState(store.getState()).orderStage) {
    return;
  }
  const {increment_id: number} = kept.order;
  if (number) {
    const isPaid = kept.isUnpaid ? await isOrderPaid(number) : true;
    if (keptOrder()) {
      const mayBePaid =
        isPaid === undefined ||
        // Guests have no list of orders.
        presentCustomerId() === null ||
        pageOutcome(openedBy ?? '', ORDER_PAID_PATH) === 'succeeded';
      showKeptOrder({...kept, isUnpaid: !isPaid}, mayBePaid);
    }
  } else {
    store.dispatch(awaitOrder());
    if (!(await settleOrder(kept, {mayBePending: true}))) {
      addMessage(
        Date.now() - kept.sentAt < LONGEST_SILENCE
          ? MAY_BE_PLACED
          : 'Comanda ta nu a fost inregistrata. Produsele sunt in continuare in cos.',
        'info',
        'Inapoi in cos',
        openCart,
      );
    }
    store.dispatch(finishOrder());
  }
}
