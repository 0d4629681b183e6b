import {all, call} from 'typed-redux-saga';

const watchers: (() => Generator)[] = [];

/** Runs the watchers side by side for as long as the store lives. */
export function* rootWorkflow() {
  yield* all(watchers.map(watcher => call(watcher)));
}
