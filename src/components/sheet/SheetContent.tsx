import {useBottomSheetInternal} from '@gorhom/bottom-sheet';
import {useRef, type ReactNode} from 'react';
import {type BlurEvent, type FocusEvent, StyleSheet, View} from 'react-native';

import {useKeyboardRoom} from './useKeyboardRoom';
import {useSheetFocus} from './useSheetFocus';

interface SheetContentProps {
  children: ReactNode;
  isModal: boolean;
  /** The content is as high as the sheet, not the sheet as high as its content. */
  fillsSheet: boolean;
  onEscape: () => void;
}

export function SheetContent({children, isModal, fillsSheet, onEscape}: SheetContentProps) {
  const container = useRef<View>(null);
  const {animatedKeyboardState} = useBottomSheetInternal();
  const keyboardRoom = useKeyboardRoom();
  useSheetFocus(container, isModal, onEscape);

  // The sheet follows the keyboard only for a field that it knows; the library's own text input would tell it.
  const followKeyboard = (event: FocusEvent) => {
    const target = event.nativeEvent.target;
    animatedKeyboardState.set(state => ({...state, target}));
  };
  const leaveKeyboard = (event: BlurEvent) => {
    const target = event.nativeEvent.target;
    animatedKeyboardState.set(state => (state.target === target ? {...state, target: undefined} : state));
  };

  return (
    <View
      ref={container}
      role="dialog"
      aria-modal={isModal}
      onAccessibilityEscape={onEscape}
      onFocus={followKeyboard}
      onBlur={leaveKeyboard}
      tabIndex={-1}
      style={[styles.container, fillsSheet && styles.filled, {paddingBottom: keyboardRoom}]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {outlineStyle: 'solid', outlineWidth: 0},
  filled: {flex: 1},
});
