import {useIsFocused} from '@react-navigation/native';
import {useSelector} from 'react-redux';

import type {RootState} from '@/state/rootReducer';

const keepLast = () => true;

/**
 * All listings share one place in the store. The screen in front reads it; one that lies beneath another
 * keeps what it showed.
 */
export const useSelectorInFront = <Value>(selector: (state: RootState) => Value): Value =>
  useSelector(selector, useIsFocused() ? Object.is : keepLast);
