import {type RefCallback, useRef} from 'react';
import {ScrollView, type ScrollViewProps, View} from 'react-native';

import {isAndroid} from '@/theme/scaling';

import {useKeyboardRoom} from './useKeyboardRoom';

interface VMKeyboardScrollViewProps extends ScrollViewProps {
  /** Without it only iOS keeps the fields above the keyboard. */
  enableOnAndroid?: boolean;
  /** Room between the focused field and the keyboard. */
  extraScrollHeight?: number;
  extraHeight?: number;
  /** Scroll back to the position below when the keyboard goes. */
  enableResetScrollToCoords?: boolean;
  resetScrollToCoords?: {x: number; y: number} | null;
  /** Hands over the scroll view, to scroll it from outside. */
  innerRef?: RefCallback<ScrollView>;
}

/** The scroll view of screens with text fields: the focused one always stands above the keyboard. */
export function VMKeyboardScrollView({
  enableOnAndroid = false,
  extraScrollHeight = 0,
  extraHeight = 0,
  enableResetScrollToCoords = false,
  resetScrollToCoords,
  innerRef,
  onScroll,
  onFocus,
  children,
  ...scrollViewProps
}: VMKeyboardScrollViewProps) {
  const scrollView = useRef<ScrollView>(null);
  const {roomBelow, followScroll, revealField} = useKeyboardRoom({
    scrollView,
    isEnabled: !isAndroid || enableOnAndroid,
    roomAboveKeyboard: extraScrollHeight + extraHeight,
    resetPosition: enableResetScrollToCoords ? resetScrollToCoords : null,
  });

  return (
    <ScrollView
      scrollEventThrottle={16}
      {...scrollViewProps}
      ref={view => {
        scrollView.current = view;
        innerRef?.(view);
      }}
      onScroll={event => {
        followScroll(event.nativeEvent.contentOffset.y);
        onScroll?.(event);
      }}
      onFocus={event => {
        revealField();
        onFocus?.(event);
      }}
    >
      {children}
      {roomBelow > 0 && <View style={{height: roomBelow}} />}
    </ScrollView>
  );
}
