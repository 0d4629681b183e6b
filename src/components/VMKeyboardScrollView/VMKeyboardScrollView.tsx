import {type RefCallback, useEffect, useRef} from 'react';
import {Keyboard, type ScrollView, type ScrollViewProps} from 'react-native';

import {KeyboardAwareScrollView} from '@/platform/keyboard';
import {isAndroid} from '@/theme/scaling';

interface VMKeyboardScrollViewProps extends ScrollViewProps {
  /** By default only iOS scrolls to the focused field. */
  enableOnAndroid?: boolean;
  /** Distance between the focused field and the keyboard. */
  extraScrollHeight?: number;
  /** Added to `extraScrollHeight`. */
  extraHeight?: number;
  /** Scrolls to `resetScrollToCoords` when the keyboard closes. */
  enableResetScrollToCoords?: boolean;
  resetScrollToCoords?: {x: number; y: number} | null;
  innerRef?: RefCallback<ScrollView>;
}

/** The scroll view of screens with text fields. It keeps the focused field above the keyboard. */
export function VMKeyboardScrollView({
  enableOnAndroid = false,
  extraScrollHeight = 0,
  extraHeight = 0,
  enableResetScrollToCoords = false,
  resetScrollToCoords,
  innerRef,
  ...scrollViewProps
}: VMKeyboardScrollViewProps) {
  const scrollView = useRef<ScrollView>(null);
  const resetPosition = enableResetScrollToCoords ? resetScrollToCoords : undefined;

  useEffect(() => {
    if (!resetPosition) {
      return;
    }
    const subscription = Keyboard.addListener('keyboardDidHide', () =>
      scrollView.current?.scrollTo({...resetPosition, animated: true}),
    );
    return () => subscription.remove();
  }, [resetPosition]);

  return (
    <KeyboardAwareScrollView
      {...scrollViewProps}
      ref={view => {
        scrollView.current = view;
        innerRef?.(view);
      }}
      enabled={!isAndroid || enableOnAndroid}
      bottomOffset={extraScrollHeight + extraHeight}
      disableScrollOnKeyboardHide
    />
  );
}
