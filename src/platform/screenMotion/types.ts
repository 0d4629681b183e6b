import type {ReactNode} from 'react';

export interface ScreenMotionProps {
  /** How the navigation was told to open the screen. */
  options: {animation?: string; presentation?: string};
  children: ReactNode;
}
