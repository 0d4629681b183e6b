/*
 * Draws a bottom bar with up to two buttons that can be busy. While `loading` is true a spinner
 * layer is added on top, the bar is marked as busy for screen readers, and the buttons lose their
 * handlers but stay mounted. Layout and labels are left to `ActionButtons`, and the bottom padding
 * comes from `bottomBarInset` unless the caller gives one.
 */
import {StyleSheet, View} from 'react-native';

import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import {ActionButtons} from '@/components/VMBottomActionArea/ActionButtons';
import {bottomBarInset} from '@/components/VMBottomActionArea/bottomBarInset';
import type {BottomBarProps} from '@/components/VMBottomActionArea/BottomBarProps';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

interface VMBottomActionAreaWithLoaderProps extends BottomBarProps {
  /**
   * Replaces the safe-area padding instead of adding to it. 0 counts as not given, so it can't be
   * used to remove the padding.
   */
  paddingBottom?: number;
  /** Covers the bar with a spinner and blocks the buttons. */
  loading?: boolean;
}

/**
 * Loading doesn't set `disabled`, so the buttons keep their colours under the spinner.
 */
export function VMBottomActionAreaWithLoader({
  primaryButton,
  secondaryButton,
  onPressPrimaryButton,
  onPressSecondaryButton,
  isPrimaryButtonDisabled = false,
  primaryButtonDisabledStyle,
  primaryButtonTextDisabledStyle,
  primaryButtonAccessibilityLabel = 'continueButton',
  insets,
  paddingBottom,
  isFlat = false,
  forFullScreen = false,
  loading = false,
}: VMBottomActionAreaWithLoaderProps) {
  const {roles} = useTheme();
  // The spinner covers the buttons, but the keyboard could still press them.
  const unlessLoading = (press: (() => void) | undefined) => (loading ? undefined : press);

  // The spinner comes after the buttons, so it is drawn over them. Two buttons of 48% leave 4% of
  // the row for the gap.
  return (
    <View
      aria-busy={loading}
      style={[
        isFlat ? sharedStyles.bottomContainerFlat : sharedStyles.bottomContainer,
        styles.bar,
        {
          backgroundColor: roles.surface,
          borderTopColor: roles.innerDivider,
          paddingBottom: paddingBottom || bottomBarInset(insets, forFullScreen),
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
      {loading && <SpinnerLayer testID="bottomActionLoader" />}
    </View>
  );
}

/**
 * The thin top border takes its colour from the theme, in the inline style above.
 */
const styles = StyleSheet.create({
  bar: {paddingTop: DEFAULT_SIZE, paddingHorizontal: MEDIUM_SIZE, borderTopWidth: 0.3},
});
