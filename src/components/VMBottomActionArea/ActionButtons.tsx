/*
 * Renders the secondary button, a gap and the primary button, in that order, as a fragment that
 * the surrounding bar lays out. The labels decide what appears: with both, each button gets
 * `sharedWidth` and the gap is drawn; with one, that button takes the full width; with none,
 * nothing is rendered.
 */
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {fonts} from '@/theme/fonts';
import {activeOpacity} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';

interface BarButton {
  /** Without a label the button is not shown. */
  label?: string;
  /**
   * Without it the button is still drawn and can be pressed, but nothing happens.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Only the primary button can be disabled.
 */
interface ActionButtonsProps {
  /**
   * `textStyle` comes after the disabled text styles and wins over them, also while the button is
   * disabled. `accessibilityLabel` ends up as the test id of `VMButton`, not as what a screen
   * reader says.
   */
  primary: BarButton & {
    disabled?: boolean;
    disabledStyle?: StyleProp<ViewStyle>;
    disabledTextStyle?: StyleProp<TextStyle>;
    accessibilityLabel: string;
  };
  secondary: BarButton;
  /** Width of each button when there are two. */
  sharedWidth: DimensionValue;
}

/** The outlined and the filled button of the bottom bars. */
export function ActionButtons({primary, secondary, sharedWidth}: ActionButtonsProps) {
  // An empty string counts as no label, the same as undefined. `!!` also keeps an empty string
  // from being rendered as a child outside a `Text`, which React Native rejects.
  const hasBoth = !!primary.label && !!secondary.label;
  const width = hasBoth ? sharedWidth : '100%';

  return (
    <>
      {!!secondary.label && (
        <View style={[styles.column, {width}]}>
          <VMButton
            activeOpacity={activeOpacity}
            accessabilityLabel="cancelButton"
            onPress={secondary.onPress}
            look="outlined"
            size="medium"
            buttonStyle={secondary.style}
            buttonTextStyle={secondary.textStyle}
          >
            {secondary.label}
          </VMButton>
        </View>
      )}
      {hasBoth && <View style={sharedStyles.bottomSpacerButtons} />}
      {!!primary.label && (
        <View style={[styles.column, {width}]}>
          <VMButton
            activeOpacity={activeOpacity}
            accessabilityLabel={primary.accessibilityLabel}
            disabled={primary.disabled}
            onPress={primary.onPress}
            look="filled"
            size="medium"
            buttonStyle={primary.style}
            disabledStyle={primary.disabledStyle}
            buttonTextStyle={[
              primary.disabled && [styles.disabledLabel, primary.disabledTextStyle],
              primary.textStyle,
            ]}
          >
            {primary.label}
          </VMButton>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // On small screens the buttons and the gap would be too wide.
  column: {flexShrink: 1},
  disabledLabel: {fontFamily: fonts.boldFont, fontSize: 15, lineHeight: 18},
});
