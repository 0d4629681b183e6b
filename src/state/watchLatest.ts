import {call, takeLatest} from 'typed-redux-saga';

import {logFailure} from './logFailure';

/**
 * Like `takeLatest`, separately for each action type. An error in the worker ends only that run, not the watcher.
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
