import type {RefCallback} from 'react';
import type {ScrollView, ScrollViewProps} from 'react-native';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  ref?: RefCallback<ScrollView>;
  enabled?: boolean;
  /** Distance between the focused field and the keyboard. */
  bottomOffset?: number;
  /** Keeps the scroll position when the keyboard closes. By default it returns to the one before. */
  disableScrollOnKeyboardHide?: boolean;
}
