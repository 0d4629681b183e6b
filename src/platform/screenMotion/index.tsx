import type {ScreenMotionProps} from './types';

/** The native stack animates its screens itself. */
export const ScreenMotion = ({children}: ScreenMotionProps) => children;

/** For what may change only when the new screen covers the old one. The native stack covers it by itself. */
export function afterScreenMotion(callBack: () => void): () => void {
  callBack();
  return () => undefined;
}
