import type {ScreenMotionProps} from './types';

/** A phone's own navigation moves the screens. */
export const ScreenMotion = ({children}: ScreenMotionProps) => children;
