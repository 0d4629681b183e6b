import {applyMiddleware, legacy_createStore as createStore, type Store} from 'redux';
import createSagaMiddleware from 'redux-saga';

import {startCartQueue} from './cart/changeCart';
import {subscribeToLowerLayers} from './lowerLayerEvents';
import {rootReducer, type AppAction, type RootState} from './rootReducer';
import {rootWorkflow} from './rootWorkflow';
// Imported for its side effects: it must be active before the first request.
import './session/customerRequests';

export type AppStore = Store<RootState, AppAction>;

/** The app's current store. A restart replaces it, so don't keep a reference. */
export let store: AppStore;

let endWorkflows = () => {};

/** Replaces the store, and cancels the sagas of the previous one. */
export function createAppStore(): AppStore {
  endWorkflows();
  const workflows = createSagaMiddleware();
  store = createStore(rootReducer, undefined, applyMiddleware(workflows));
  const root = workflows.run(rootWorkflow);
  endWorkflows = () => root.cancel();
  subscribeToLowerLayers(store.dispatch);
  startCartQueue(store);
  return store;
}

createAppStore();
