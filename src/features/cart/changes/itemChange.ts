import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {failureText} from '@/features/requests/failureText';
import {isUnanswered} from '@/gateway/isUnanswered';
import {t} from '@/i18n';
import type {CartAnswer} from '@/models/cart';
import type {Id} from '@/models/common';
import {updateLoadingCart} from '@/state/cart/actions';
import {LateAnswerError} from '@/state/cart/changeCart';
import {getCartInfoState} from '@/state/selectors';
import {store} from '@/state/store';

import {linesOf, packsOf} from '../model/cartContents';

/** Shows why a change failed. While the device is offline, the app itself says so. */
export function showRefusal(error: unknown) {
  if (error instanceof LateAnswerError) {
    addMessage('Magazinul raspunde greu. Modificarea poate aparea in cos in cateva momente.', 'info');
    return;
  }
  const message = failureText(error, t('myAccount:returnProducts:errorMessage'));
  if (message) {
    addMessage(message);
  }
}

/** What the cart and the items saved for later hold of a line or pack, to be compared. */
function contentOf(item: Id) {
  const {cart, saveForLaterProducts} = getCartInfoState(store.getState());
  const lines = [...linesOf(cart), ...(saveForLaterProducts?.data?.items ?? [])];
  return JSON.stringify([lines.filter(({sku}) => sku === item), packsOf(cart).filter(({id}) => id === item)]);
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
  const before = contentOf(item);
  try {
    return await change();
  } catch (error) {
    // The cart has been read again. If it has the change, only the response was lost.
    if (!isUnanswered(error) || contentOf(item) === before) {
      showFailure(error);
    }
    return undefined;
  } finally {
    store.dispatch(updateLoadingCart({loading: false, sku: item}));
  }
}
