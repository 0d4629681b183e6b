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

/**
 * Finds out whether an order whose response was lost has been placed, and opens its confirmation if so.
 * Waits for the connection if necessary. Resolves with false if the order wasn't placed.
 */
export async function settleOrder(kept: KeptOrder): Promise<boolean> {
  try {
    const found = await lookUp({
      find: () => findOrder(kept),
      onWaiting: () => store.dispatch(awaitOrder()),
      isWanted: () => true,
    });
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
