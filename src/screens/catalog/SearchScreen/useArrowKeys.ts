import type {RefObject} from 'react';
import type {View} from 'react-native';

/** Marks what the arrow keys stop at. */
export const arrowStop = {};

/** Phones have no arrow keys. */
export const useArrowKeys = (_container: RefObject<View | null>) => undefined;
