import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {failureMessage} from '@/gateway/failureMessage';
import {t} from '@/i18n';
import type {CartAnswer} from '@/models/cart';
import type {Id} from '@/models/common';
import {updateLoadingCart} from '@/state/cart/actions';
import {LateAnswerError} from '@/state/cart/changeCart';
import {getCartInfoState} from '@/state/selectors';
import {store} from '@/state/store';

/** Shows why a change was refused. A lost connection is reported by the app itself. */
export function showRefusal(error: unknown) {
  if (error instanceof LateAnswerError) {
    addMessage('Magazinul raspunde greu. Modificarea poate aparea in cos in cateva momente.', 'info');
    return;
  }
  const message = failureMessage(error, t('myAccount:returnProducts:errorMessage'));
  if (message) {
    addMessage(message);
  }
}

/**
 * Changes a line, by its sku, or a pack, by its id. Until the response arrives, further changes of the same item are
 * ignored: they would be based on an old quantity. Resolves with undefined on failure.
 */
export async function changeItem<Answer = CartAnswer>(
  item: Id,
  change: () => Promise<Answer>,
  showFailure: (error: unknown) => void = showRefusal,
): Promise<Answer | undefined> {
  if (getCartInfoState(store.getState()).cartItemLoading.includes(item)) {
    return undefined;
  }
  store.dispatch(updateLoadingCart({loading: true, sku: item}));
  try {
    return await change();
  } catch (error) {
    showFailure(error);
    return undefined;
  } finally {
    store.dispatch(updateLoadingCart({loading: false, sku: item}));
  }
}
