import {ActivityIndicator, StyleSheet, View} from 'react-native';

import {ActionButtons} from '@/components/VMBottomActionArea/ActionButtons';
import type {BottomBarProps} from '@/components/VMBottomActionArea/BottomBarProps';
import {roomBelowButtons} from '@/components/VMBottomActionArea/roomBelowButtons';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

interface VMBottomActionAreaWithLoaderProps extends BottomBarProps {
  paddingBottom?: number;
  /** A spinner covers the bar and takes the taps. */
  loading?: boolean;
}

export function VMBottomActionAreaWithLoader({
  primaryButton,
  secondaryButton,
  onPressPrimaryButton,
  onPressSecondaryButton,
  isPrimaryButtonDisabled = false,
  primaryButtonDisabledStyle = sharedStyles.disabledPrimaryButton,
  primaryButtonTextDisabledStyle = sharedStyles.disabledPrimaryButtonText,
  primaryButtonAccessibilityLabel = 'continueButton',
  insets,
  paddingBottom,
  isFlat = false,
  forFullScreen = false,
  loading = false,
}: VMBottomActionAreaWithLoaderProps) {
  const {colors, isDark, surfaceColor} = useTheme();
  // The spinner keeps fingers away from the buttons, but not the keyboard.
  const unlessLoading = (press: (() => void) | undefined) => (loading ? undefined : press);

  return (
    <View
      aria-busy={loading}
      style={[
        isFlat ? sharedStyles.bottomContainerFlat : sharedStyles.bottomContainer,
        styles.bar,
        {
          backgroundColor: surfaceColor,
          borderTopColor: colors.divider,
          paddingBottom: paddingBottom || roomBelowButtons(insets, forFullScreen),
        },
      ]}
    >
      <ActionButtons
        sharedWidth="48%"
        secondary={{
          label: secondaryButton,
          onPress: unlessLoading(onPressSecondaryButton),
        }}
        primary={{
          label: primaryButton,
          onPress: unlessLoading(onPressPrimaryButton),
          disabled: isPrimaryButtonDisabled,
          accessibilityLabel: primaryButtonAccessibilityLabel,
          disabledStyle: primaryButtonDisabledStyle,
          disabledTextStyle: primaryButtonTextDisabledStyle,
        }}
      />
      {loading && (
        <View
          testID="bottomActionLoader"
          style={[styles.veil, {backgroundColor: isDark ? 'rgba(32,32,32, 0.4)' : 'rgba(255,255,255, 0.7)'}]}
        >
          <ActivityIndicator size="small" color={colors.primaryColor} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {paddingTop: DEFAULT_SIZE, paddingHorizontal: MEDIUM_SIZE, borderTopWidth: 0.3},
  veil: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
