export type ToastKind = 'success' | 'error' | 'info';

export type ToastOptions = {
  type: ToastKind;
  text1: string;
  text2?: string;
  /** Off: it stays until it is swiped away, tapped or replaced. */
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

/** Short notices at the top of the screen, one at a time, drawn by the app's toast host. */
export const toast = {
  show: (options: ToastOptions) => listeners.forEach(listener => listener(options)),
  hide: () => listeners.forEach(listener => listener(undefined)),
};
