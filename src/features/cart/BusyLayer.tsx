import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import type {Id} from '@/models/common';

import {useIsBusy} from './useIsBusy';

/** Covers a line or pack while a change of it is pending. */
export const BusyLayer = ({item}: {item: Id}) =>
  useIsBusy(item) ? <SpinnerLayer testID="Cart/Busy" /> : null;
