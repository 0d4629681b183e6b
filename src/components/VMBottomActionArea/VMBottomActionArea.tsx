import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';

import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

import {ActionButtons} from './ActionButtons';
import type {BottomBarProps} from './BottomBarProps';
import {roomBelowButtons} from './roomBelowButtons';

interface VMBottomActionAreaProps extends BottomBarProps {
  primaryButtonStyle?: StyleProp<ViewStyle>;
  primaryButtonTextStyle?: StyleProp<TextStyle>;
  secondaryButtonStyle?: StyleProp<ViewStyle>;
  secondaryButtonTextStyle?: StyleProp<TextStyle>;
}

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
  const {colors, isDark, isKelda, surfaceColor} = useTheme();
  const disabledFill = isDark ? colors.disabledGray : colors.lighterGray;
  const corners = isKelda && styles.keldaCorners;

  return (
    <View
      style={[
        isFlat ? sharedStyles.bottomContainerFlat : sharedStyles.bottomContainer,
        styles.bar,
        {
          backgroundColor: surfaceColor,
          paddingBottom: roomBelowButtons(insets, forFullScreen),
        },
      ]}
    >
      <ActionButtons
        sharedWidth="46%"
        secondary={{
          label: secondaryButton,
          onPress: onPressSecondaryButton,
          style: [corners, secondaryButtonStyle],
          textStyle: [styles.secondaryLabel, secondaryButtonTextStyle],
        }}
        primary={{
          label: primaryButton,
          onPress: onPressPrimaryButton,
          disabled: isPrimaryButtonDisabled,
          accessibilityLabel: primaryButtonAccessibilityLabel,
          style: [corners, primaryButtonStyle],
          textStyle: primaryButtonTextStyle,
          disabledStyle: [
            {backgroundColor: disabledFill, borderColor: disabledFill},
            primaryButtonDisabledStyle,
          ],
          disabledTextStyle: [
            styles.disabledLabel,
            {color: isDark ? colors.grayOnBlack : colors.disabledText},
            primaryButtonTextDisabledStyle,
          ],
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {paddingTop: DEFAULT_SIZE, paddingHorizontal: MEDIUM_SIZE},
  keldaCorners: {borderRadius: 4},
  secondaryLabel: {lineHeight: 17},
  disabledLabel: {fontFamily: fonts.boldFont, fontSize: 15, lineHeight: 18},
});
