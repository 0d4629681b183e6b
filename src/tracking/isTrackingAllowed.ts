import {getTrackingPermissionStatus} from '@/state/selectors';
import {store} from '@/state/store';

/** Reads the current state, so it can be called from anywhere. */
export const isTrackingAllowed = (): boolean => getTrackingPermissionStatus(store.getState()) === 'granted';
