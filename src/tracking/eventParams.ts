import {getAuthInfoState} from '@/state/selectors';
import {store} from '@/state/store';

import {buildCommonEventParams} from './commonEventParams';

/** The common parameters of an event, for code outside of components. Those have `useFirebaseEvents`. */
export const eventParams = (location: string | null, contentGroup: string) =>
  buildCommonEventParams(getAuthInfoState(store.getState()) !== null, location, contentGroup);
