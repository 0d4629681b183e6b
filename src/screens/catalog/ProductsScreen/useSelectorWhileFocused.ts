import {useIsFocused} from '@react-navigation/native';
import {useSelector} from 'react-redux';

import type {RootState} from '@/state/rootReducer';

const keepLastValue = () => true;

/**
 * All listings share one slice of the store. Only the focused screen follows it; a listing beneath it keeps showing its
 * own last values.
 */
export const useSelectorWhileFocused = <Value>(selector: (state: RootState) => Value): Value =>
  useSelector(selector, useIsFocused() ? Object.is : keepLastValue);
