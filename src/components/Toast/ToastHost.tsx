import {useEffect, useState} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';

import {lazyComponent} from '@/components/Screen/lazyComponent';

import {subscribeToToasts, type ToastOptions, type ToastPosition} from './toast';
import {ToastCard} from './ToastCard';

const DEFAULT_OFFSETS: Record<ToastPosition, number> = {top: 60, bottom: 70};
const DEFAULT_VISIBILITY_TIME = 4000;

export interface ToastFrameProps extends ViewProps {
  position: ToastPosition;
  isSwipeable: boolean;
  onHide: () => void;
}

/**
 * Shown until the code of the animation has loaded, because the notice about a lost connection must appear
 * at once.
 */
const StillFrame = ({
  position: _position,
  isSwipeable: _isSwipeable,
  onHide: _onHide,
  ...view
}: ToastFrameProps) => <View {...view} />;
const ToastFrame = lazyComponent(async () => (await import('./ToastMotion')).ToastMotion, StillFrame);

/** Shows the toasts. Mounted once, above all screens. */
export const ToastHost = () => (
  <>
    <ToastPlace position="top" />
    <ToastPlace position="bottom" />
  </>
);

/** Each place has its own toast: a short notice at the bottom leaves a lasting one at the top alone. */
function ToastPlace({position}: {position: ToastPosition}) {
  const [current, setCurrent] = useState<ToastOptions>();

  useEffect(
    () =>
      subscribeToToasts((toast, place) => {
        if (place === position) {
          setCurrent(toast);
        }
      }),
    [position],
  );

  useEffect(() => {
    if (!current || current.autoHide === false) {
      return undefined;
    }
    const timer = setTimeout(() => setCurrent(undefined), current.visibilityTime ?? DEFAULT_VISIBILITY_TIME);
    return () => clearTimeout(timer);
  }, [current]);

  return current ? (
    <ToastFrame
      position={position}
      isSwipeable={current.swipeable !== false}
      onHide={() => setCurrent(undefined)}
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      style={[styles.frame, {[position]: current.offset ?? DEFAULT_OFFSETS[position]}]}
    >
      <ToastCard toast={current} />
    </ToastFrame>
  ) : null;
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 10000,
    alignItems: 'center',
    paddingHorizontal: 20,
    pointerEvents: 'box-none',
  },
});
