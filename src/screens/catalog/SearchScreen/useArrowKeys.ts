import type {RefObject} from 'react';
import type {View} from 'react-native';

/** Props of the elements that the arrow keys move the focus to. */
export const arrowStop = {};

/** Only for browsers. */
export const useArrowKeys = (_container: RefObject<View | null>) => undefined;
