import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {failureMessage} from '@/gateway/failureMessage';
import {t} from '@/i18n';
import type {CartAnswer} from '@/models/cart';
import type {Id} from '@/models/common';
import {updateLoadingCart} from '@/state/cart/actions';
import {getCartInfoState} from '@/state/selectors';
import {store} from '@/state/store';

/** Why the shop refused a change. A lost connection has a notice of its own. */
export function showRefusal(error: unknown) {
  const message = failureMessage(error, t('myAccount:returnProducts:errorMessage'));
  if (message) {
    addMessage(message);
  }
}

/**
 * Changes a line, by its sku, or a pack, by its id. It is busy until its own answer is there, and a press on it does
 * nothing meanwhile: it would start from an old quantity. Answers nothing when the change has failed.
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
