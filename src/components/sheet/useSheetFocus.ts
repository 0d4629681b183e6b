import {useEffect, type RefObject} from 'react';
import {AccessibilityInfo, type View} from 'react-native';

/** Moves the screen reader's focus into the opened sheet. */
export function useSheetFocus(container: RefObject<View | null>, isModal: boolean, _onEscape: () => void) {
  useEffect(() => {
    if (isModal && container.current) {
      AccessibilityInfo.sendAccessibilityEvent(container.current, 'focus');
    }
  }, [container, isModal]);
}
