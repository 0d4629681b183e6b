import type {RefObject} from 'react';
import type {View} from 'react-native';

/**
 * Tells keyboards and screen readers that another screen is in front: the focus goes to its heading, or back to where it
 * was on a screen to which the customer returns, and the page takes the screen's name.
 */
export type UseScreenFocus = (screen: RefObject<View | null>, isInFront: boolean, name: string) => void;
