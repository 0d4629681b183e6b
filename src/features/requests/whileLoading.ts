import {Keyboard} from 'react-native';

import {loadingFinish, loadingStart} from '@/state/general/actions';
import {logFailure} from '@/state/logFailure';
import {store} from '@/state/store';

/**
 * For what a form sends: the keyboard makes room, and the app-wide loader stays until the task has ended, however it
 * ends. The task itself tells of the failures that it expects.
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
