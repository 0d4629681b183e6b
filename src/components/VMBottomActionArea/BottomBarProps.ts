import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import type {EdgeInsets} from 'react-native-safe-area-context';

/** What the bars with two buttons have in common. A button without a text is left out. */
export interface BottomBarProps {
  primaryButton?: string;
  secondaryButton?: string;
  onPressPrimaryButton?: () => void;
  onPressSecondaryButton?: () => void;
  isPrimaryButtonDisabled?: boolean;
  primaryButtonDisabledStyle?: StyleProp<ViewStyle>;
  primaryButtonTextDisabledStyle?: StyleProp<TextStyle>;
  primaryButtonAccessibilityLabel?: string;
  insets?: EdgeInsets;
  /** In the flow of the content, not pinned to the bottom of the parent. */
  isFlat?: boolean;
  /** Outside iOS, no room for the bottom inset. */
  forFullScreen?: boolean;
  /** Sheets say so; it changes nothing. */
  isFromModal?: boolean;
}
