/*
 * Places up to two buttons in a bar at the bottom of a screen, or in the flow of the content with
 * `isFlat`. It draws the background and the padding itself and hands the buttons, regrouped from
 * flat props into `primary` and `secondary`, to `ActionButtons`.
 */
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';

import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

import {ActionButtons} from './ActionButtons';
import {bottomBarInset} from './bottomBarInset';
import type {BottomBarProps} from './BottomBarProps';

/**
 * Adds styles for the enabled look of the buttons. The disabled styles come from `BottomBarProps`,
 * and `VMButton` applies them to the face after these ones.
 */
interface VMBottomActionAreaProps extends BottomBarProps {
  primaryButtonStyle?: StyleProp<ViewStyle>;
  primaryButtonTextStyle?: StyleProp<TextStyle>;
  secondaryButtonStyle?: StyleProp<ViewStyle>;
  secondaryButtonTextStyle?: StyleProp<TextStyle>;
}

/**
 * Without `insets` the bottom padding is 0 on phones and `DEFAULT_SIZE` in browsers.
 */
export function VMBottomActionArea({
  primaryButton,
  secondaryButton,
  onPressPrimaryButton,
  onPressSecondaryButton,
  isPrimaryButtonDisabled = false,
  primaryButtonDisabledStyle,
  primaryButtonTextDisabledStyle,
  primaryButtonStyle,
  primaryButtonTextStyle,
  secondaryButtonStyle,
  secondaryButtonTextStyle,
  primaryButtonAccessibilityLabel = 'continueButton',
  insets,
  isFlat = false,
  forFullScreen = false,
}: VMBottomActionAreaProps) {
  const {roles} = useTheme();

  // The inline colour and bottom padding stand last in the list, so they win over the shared
  // container styles. Two buttons of 46% leave 8% of the row for the gap.
  return (
    <View
      style={[
        isFlat ? sharedStyles.bottomContainerFlat : sharedStyles.bottomContainer,
        styles.bar,
        {
          backgroundColor: roles.surface,
          paddingBottom: bottomBarInset(insets, forFullScreen),
        },
      ]}
    >
      <ActionButtons
        sharedWidth="46%"
        secondary={{
          label: secondaryButton,
          onPress: onPressSecondaryButton,
          style: secondaryButtonStyle,
          textStyle: secondaryButtonTextStyle,
        }}
        primary={{
          label: primaryButton,
          onPress: onPressPrimaryButton,
          disabled: isPrimaryButtonDisabled,
          accessibilityLabel: primaryButtonAccessibilityLabel,
          style: primaryButtonStyle,
          textStyle: primaryButtonTextStyle,
          disabledStyle: primaryButtonDisabledStyle,
          disabledTextStyle: primaryButtonTextDisabledStyle,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {paddingTop: DEFAULT_SIZE, paddingHorizontal: MEDIUM_SIZE},
});
