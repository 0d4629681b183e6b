import type {ReactNode} from 'react';

export interface ScreenMotionProps {
  /** The options with which the stack navigator opened the screen. */
  options: {animation?: string; presentation?: string};
  children: ReactNode;
}
