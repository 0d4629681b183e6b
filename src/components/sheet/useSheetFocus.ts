import {useEffect, type RefObject} from 'react';
import {AccessibilityInfo, type View} from 'react-native';

/** Moves a screen reader into the sheet that has opened. */
export function useSheetFocus(container: RefObject<View | null>, isModal: boolean, _onEscape: () => void) {
  useEffect(() => {
    if (isModal && container.current) {
      AccessibilityInfo.sendAccessibilityEvent(container.current, 'focus');
    }
  }, [container, isModal]);
}
