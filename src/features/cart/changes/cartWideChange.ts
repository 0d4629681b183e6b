import {loadingFinish, loadingStart} from '@/state/general/actions';
import {store} from '@/state/store';

/** Changes that concern no single line show the app-wide loader. Answers whether the shop has done it. */
export async function changeWholeCart(
  change: () => Promise<unknown>,
  showFailure: (error: unknown) => void,
): Promise<boolean> {
  store.dispatch(loadingStart());
  try {
    await change();
    return true;
  } catch (error) {
    showFailure(error);
    return false;
  } finally {
    store.dispatch(loadingFinish());
  }
}
