import {useEffect, type RefObject} from 'react';
import {AccessibilityInfo, type View} from 'react-native';

/** Moves the screen reader's focus into the opened sheet. */
export function useSheetFocus(container: RefObject<View | null>, _isModal: boolean, _onEscape: () => void) {
  useEffect(() => {
    if (container.current) {
      AccessibilityInfo.sendAccessibilityEvent(container.current, 'focus');
    }
  }, [container]);
}
