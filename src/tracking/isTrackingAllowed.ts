import {getTrackingPermissionStatus} from '@/state/selectors';
import {store} from '@/state/store';

/** Reads the state of this moment, so any code may ask. */
export const isTrackingAllowed = (): boolean => getTrackingPermissionStatus(store.getState()) === 'granted';
