import type {ReactNode} from 'react';

interface AppearanceFade {
  /** Calls `change`, which gives the app another look, while the whole screen fades from the old look to the new one. */
  fade: (change: () => void) => void;
  /** Has to be rendered by the screen that fades. */
  layer: ReactNode;
}

/** `duration` in ms. `background` is the present colour of the screen. */
export type UseAppearanceFade = (options: {duration: number; background: string}) => AppearanceFade;
