import type {UseScreenFocus} from './types';

/** Phones move the focus themselves. */
export const useScreenFocus: UseScreenFocus = () => undefined;
