import {loadingFinish, loadingStart} from '@/state/general/actions';
import {store} from '@/state/store';

/** Runs a change that concerns the whole cart, below the app-wide loader. Resolves with whether it succeeded. */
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
