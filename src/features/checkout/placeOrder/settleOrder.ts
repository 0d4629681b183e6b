import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {lookUp} from '@/features/requests/sendSurely';
import {hasFullScreenNotice} from '@/gateway/failureMessage';
import {awaitOrder} from '@/state/cart/actions';
import {getStoresInfoState} from '@/state/selectors';
import {store} from '@/state/store';
import {eventParams} from '@/tracking/eventParams';
import {trackOrderComplete} from '@/tracking/tracking';

import {showKeptOrder} from './confirmOrder';
import {findOrder} from './findOrder';
import {forgetOrder, keepOrder, type KeptOrder} from './keptOrder';

/** The shop may finish an order after the connection has broken. In ms since it was sent. */
export const LONGEST_WORK = 10_000;

export const MAY_BE_PLACED =
  'Nu am primit confirmarea comenzii. Este posibil sa fi fost inregistrata, asa ca verifica emailul sau comenzile din contul tau inainte de a o trimite din nou.';

interface SettleOptions {
  /** The shop may still be processing the order: a missing one is looked for again. */
  mayBePending: boolean;
  /** Called when this takes longer. */
  onWaiting?: () => void;
}

/** Waits for the connection if necessary. Null: the order wasn't placed. */
async function findSurely(kept: KeptOrder, options: SettleOptions): Promise<KeptOrder | null> {
  const onWaiting = () => {
    store.dispatch(awaitOrder());
    options.onWaiting?.();
  };
  const found = await lookUp({
    find: () => findOrder(kept),
    onWaiting,
    isWanted: () => true,
  });
  const age = Date.now() - kept.sentAt;
  if (!found && options.mayBePending && age >= 0 && age < LONGEST_WORK) {
    onWaiting();
    return findSurely(kept, options);
  }
  return found;
}

/**
 * Finds out whether an order whose response was lost has been placed, and opens its confirmation if so. Resolves with
 * false if it wasn't.
 */
export async function settleOrder(kept: KeptOrder, options: SettleOptions): Promise<boolean> {
  try {
    const found = await findSurely(kept, options);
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
      addMessage(MAY_BE_PLACED, 'info');
    }
  }
  return true;
}
