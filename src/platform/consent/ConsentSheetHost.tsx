import {useSyncExternalStore} from 'react';

import {ConsentSheet} from './ConsentSheet';
import {getOpenLayer, subscribeToOpenLayer} from './openLayer';

/** Most starts show no sheet: this file is apart, so that they don't run the sheet's code. */
export function ConsentSheetHost() {
  const layer = useSyncExternalStore(subscribeToOpenLayer, getOpenLayer, getOpenLayer);
  return layer ? <ConsentSheet layer={layer} /> : null;
}
