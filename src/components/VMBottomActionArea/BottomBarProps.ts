import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import type {EdgeInsets} from 'react-native-safe-area-context';

/** Props of the bottom bars with two buttons. A button without a text is not shown. */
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
  /** Part of the content instead of absolutely positioned at the bottom. */
  isFlat?: boolean;
  /** No bottom safe-area inset, except on iOS. */
  forFullScreen?: boolean;
  /** Has no effect. */
  isFromModal?: boolean;
}
