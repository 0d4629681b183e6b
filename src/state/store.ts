import {applyMiddleware, legacy_createStore as createStore, type Store} from 'redux';
import createSagaMiddleware from 'redux-saga';

import {openCartRoad} from './cart/changeCart';
import {followEventsFromBelow} from './eventsFromBelow';
import {rootReducer, type AppAction, type RootState} from './rootReducer';
import {rootWorkflow} from './rootWorkflow';
// Modules run when they are first needed; this one has to see the requests that are sent before a sign-out.
import './session/customerRequests';

export type AppStore = Store<RootState, AppAction>;

/** The store of the running app. A restart puts a new one in its place, so read it when it is needed. */
export let store: AppStore;

let endWorkflows = () => {};

/** Puts a new store in the place of the one before, whose workflows end. */
export function createAppStore(): AppStore {
  endWorkflows();
  const workflows = createSagaMiddleware();
  store = createStore(rootReducer, undefined, applyMiddleware(workflows));
  const root = workflows.run(rootWorkflow);
  endWorkflows = () => root.cancel();
  followEventsFromBelow(store.dispatch);
  openCartRoad(store.dispatch);
  return store;
}

createAppStore();
