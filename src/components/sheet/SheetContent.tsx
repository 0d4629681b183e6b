/*
 * Wraps a sheet's children in a dialog container and connects it to the keyboard, the focus and
 * the screen reader. `useSheetFocus` and `useSheetLabel` work on the container's ref, while focus
 * and blur events that bubble up from the fields inside keep the library's shared keyboard state
 * up to date. `onEscape` is reached in two ways: through the focus hook and through the screen
 * reader's escape gesture.
 */
import {useBottomSheetInternal} from '@gorhom/bottom-sheet';
import {useRef, type ReactNode} from 'react';
import {type BlurEvent, type FocusEvent, StyleSheet, View} from 'react-native';

import {useKeyboardInset} from './useKeyboardInset';
import {useSheetFocus} from './useSheetFocus';
import {useSheetLabel} from './useSheetLabel';

interface SheetContentProps {
  children: ReactNode;
  isModal: boolean;
  /** The sheet has a fixed height, which the content fills. */
  fillsSheet: boolean;
  onEscape: () => void;
}

export function SheetContent({children, isModal, fillsSheet, onEscape}: SheetContentProps) {
  const container = useRef<View>(null);
  const {animatedKeyboardState} = useBottomSheetInternal();
  const keyboardInset = useKeyboardInset();
  useSheetFocus(container, isModal, onEscape);
  useSheetLabel(container);

  // The library moves the sheet only for its own text input. This registers all others.
  const registerField = (event: FocusEvent) => {
    const target = event.nativeEvent.target;
    animatedKeyboardState.set(state => ({...state, target}));
  };
  const unregisterField = (event: BlurEvent) => {
    const target = event.nativeEvent.target;
    // Clears the target only if it is still this field. When the next field's focus is registered
    // before this blur arrives, the state already holds the new target, and clearing it would
    // leave that field unregistered.
    animatedKeyboardState.set(state => (state.target === target ? {...state, target: undefined} : state));
  };

  return (
    <View
      ref={container}
      role="dialog"
      aria-modal={isModal}
      onAccessibilityEscape={onEscape}
      onFocus={registerField}
      onBlur={unregisterField}
      tabIndex={-1}
      style={[styles.container, fillsSheet && styles.filled, {paddingBottom: keyboardInset}]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {outlineStyle: 'solid', outlineWidth: 0},
  filled: {flex: 1},
});
