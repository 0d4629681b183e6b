import {call, takeLatest} from 'typed-redux-saga';

import {logFailure} from './logFailure';

/**
 * A watcher that runs the worker for the latest action of each type; a newer action cancels the run
 * before it. Whatever goes wrong in a run ends that run alone.
 */
export function watchLatest<Action extends {type: string}>(
  types: Action['type'] | Action['type'][],
  worker: (action: Action) => Generator,
) {
  function* run(action: Action) {
    try {
      yield* call(worker, action);
    } catch (error) {
      logFailure(action.type, error);
    }
  }
  return function* watcher() {
    for (const type of [types].flat()) {
      yield* takeLatest(type, run);
    }
  };
}
