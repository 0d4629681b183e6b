import {useDispatch, useStore} from 'react-redux';

import type {AppStore} from './store';

/** React Redux's own hooks, for which only the actions of the slices pass the type check. */
export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
export const useAppStore = useStore.withTypes<AppStore>();
