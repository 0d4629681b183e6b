export type ToastKind = 'success' | 'error' | 'info';

export type ToastOptions = {
  type: ToastKind;
  text1: string;
  text2?: string;
  /** False: it stays until it is swiped away or replaced. */
  autoHide?: boolean;
  visibilityTime?: number;
  swipeable?: boolean;
  topOffset?: number;
  onPress?: () => void;
};

type Listener = (toast: ToastOptions | undefined) => void;

const listeners = new Set<Listener>();

export function subscribeToToasts(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Shows one short notice at a time at the top of the screen. */
export const toast = {
  show: (options: ToastOptions) => listeners.forEach(listener => listener(options)),
  hide: () => listeners.forEach(listener => listener(undefined)),
};
