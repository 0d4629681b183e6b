import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {eventParams} from '@/features/cart/model/currentCart';
import {lookUp} from '@/features/requests/sendSurely';
import {hasFullScreenNotice} from '@/gateway/failureMessage';
import {awaitOrder} from '@/state/cart/actions';
import {getStoresInfoState} from '@/state/selectors';
import {store} from '@/state/store';
import {trackOrderComplete} from '@/tracking/tracking';

import {showKeptOrder} from './confirmOrder';
import {findOrder} from './findOrder';
import {forgetOrder, keepOrder, type KeptOrder} from './keptOrder';

/** The shop may finish an order after the connection has broken. In ms since it was sent. */
const LONGEST_WORK = 10_000;

/** Waits for the connection if necessary. Null: the order wasn't placed. */
async function findSurely(kept: KeptOrder, mayBeInWork: boolean): Promise<KeptOrder | null> {
  const found = await lookUp({
    find: () => findOrder(kept),
    onWaiting: () => store.dispatch(awaitOrder()),
    isWanted: () => true,
  });
  const age = Date.now() - kept.sentAt;
  if (!found && mayBeInWork && age >= 0 && age < LONGEST_WORK) {
    store.dispatch(awaitOrder());
    return findSurely(kept, mayBeInWork);
  }
  return found;
}

/**
 * Finds out whether an order whose response was lost has been placed, and opens its confirmation if so. Resolves with
 * false if it wasn't. `mayBeInWork`: the shop may still be working on it.
 */
export async function settleOrder(kept: KeptOrder, mayBeInWork: boolean): Promise<boolean> {
  try {
    const found = await findSurely(kept, mayBeInWork);
    if (!found) {
      forgetOrder();
      return false;
    }
    keepOrder(found);
    if (found.order.increment_id) {
      trackOrderComplete(found.order, eventParams(null, 'checkout'), getStoresInfoState(store.getState()));
    }
    showKeptOrder(found);
  } catch (error) {
    // After maintenance, the shop looks for the order again when it opens.
    if (!hasFullScreenNotice(error)) {
      forgetOrder();
      addMessage(
        'Nu am primit confirmarea comenzii. Este posibil sa fi fost inregistrata, asa ca verifica emailul sau comenzile din contul tau inainte de a o trimite din nou.',
        'info',
      );
    }
  }
  return true;
}
