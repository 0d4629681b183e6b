import {useDispatch, useStore} from 'react-redux';

import type {AppStore} from './store';

/** React Redux's hooks, typed for this app's actions and state. */
export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
export const useAppStore = useStore.withTypes<AppStore>();
