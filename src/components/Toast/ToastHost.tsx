import {useEffect, useState} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';

import {lazyComponent} from '@/components/Screen/lazyComponent';

import {subscribeToToasts, type ToastOptions} from './toast';
import {ToastCard} from './ToastCard';

const DEFAULT_TOP_OFFSET = 60;
const DEFAULT_VISIBILITY_TIME = 4000;

export interface ToastFrameProps extends ViewProps {
  isSwipeable: boolean;
  onHide: () => void;
}

/** The news that the connection is lost can't wait for the code of the motion. */
const StillFrame = ({isSwipeable: _isSwipeable, onHide: _onHide, ...view}: ToastFrameProps) => (
  <View {...view} />
);
const ToastFrame = lazyComponent(async () => (await import('./ToastMotion')).ToastMotion, StillFrame);

/** Shows the toasts. Mounted once, above all screens. */
export function ToastHost() {
  const [current, setCurrent] = useState<ToastOptions>();

  useEffect(() => subscribeToToasts(setCurrent), []);

  useEffect(() => {
    if (!current || current.autoHide === false) {
      return undefined;
    }
    const timer = setTimeout(() => setCurrent(undefined), current.visibilityTime ?? DEFAULT_VISIBILITY_TIME);
    return () => clearTimeout(timer);
  }, [current]);

  return current ? (
    <ToastFrame
      isSwipeable={current.swipeable !== false}
      onHide={() => setCurrent(undefined)}
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      style={[styles.frame, {top: current.topOffset ?? DEFAULT_TOP_OFFSET}]}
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
  },
});
