import {Keyboard} from 'react-native';

import {loadingFinish, loadingStart} from '@/state/general/actions';
import {logFailure} from '@/state/logFailure';
import {store} from '@/state/store';

/**
 * Closes the keyboard and shows the app-wide loader until the task has settled. The task must handle its expected
 * failures itself.
 */
export async function whileLoading(task: () => Promise<void>) {
  Keyboard.dismiss();
  store.dispatch(loadingStart());
  try {
    await task();
  } catch (error) {
    logFailure('What the loader stood for has failed', error);
  } finally {
    store.dispatch(loadingFinish());
  }
}
