export type ToastKind = 'success' | 'error' | 'info';

export type ToastPosition = 'top' | 'bottom';

export type ToastOptions = {
  type: ToastKind;
  text1: string;
  text2?: string;
  /** False: it stays until it is swiped away or replaced. */
  autoHide?: boolean;
  visibilityTime?: number;
  swipeable?: boolean;
  /** The edge of the screen where it shows: the top by default. */
  position?: ToastPosition;
  /** Distance from that edge. */
  offset?: number;
  onPress?: () => void;
};

type Listener = (toast: ToastOptions | undefined, position: ToastPosition) => void;

const listeners = new Set<Listener>();

export function subscribeToToasts(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Shows short notices above all screens, one at a time at each edge. */
export const toast = {
  show: (options: ToastOptions) =>
    listeners.forEach(listener => listener(options, options.position ?? 'top')),
  hide: (position: ToastPosition = 'top') => listeners.forEach(listener => listener(undefined, position)),
};
