import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {activeOpacity} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';

interface BarButton {
  /** A button without a label is left out. */
  label?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

interface ActionButtonsProps {
  primary: BarButton & {
    disabled?: boolean;
    disabledStyle?: StyleProp<ViewStyle>;
    disabledTextStyle?: StyleProp<TextStyle>;
    accessibilityLabel: string;
  };
  secondary: BarButton;
  /** Width of each button while both show. */
  sharedWidth: DimensionValue;
}

/** The outlined and the filled button of the bars along the bottom edge. */
export function ActionButtons({primary, secondary, sharedWidth}: ActionButtonsProps) {
  const hasBoth = !!primary.label && !!secondary.label;
  const width = hasBoth ? sharedWidth : '100%';

  return (
    <>
      {!!secondary.label && (
        <View style={[styles.place, {width}]}>
          <VMButton
            activeOpacity={activeOpacity}
            accessabilityLabel="cancelButton"
            onPress={secondary.onPress}
            look="outlined"
            buttonStyle={[styles.button, styles.outlined, secondary.style]}
            buttonTextStyle={secondary.textStyle}
          >
            {secondary.label}
          </VMButton>
        </View>
      )}
      {hasBoth && <View style={sharedStyles.bottomSpacerButtons} />}
      {!!primary.label && (
        <View style={[styles.place, {width}]}>
          <VMButton
            activeOpacity={activeOpacity}
            accessabilityLabel={primary.accessibilityLabel}
            disabled={primary.disabled}
            onPress={primary.onPress}
            look="filled"
            buttonStyle={[styles.button, primary.style]}
            disabledStyle={primary.disabledStyle}
            buttonTextStyle={[
              styles.primaryLabel,
              primary.disabled && primary.disabledTextStyle,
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
  // Both give way when they and the gap between them are wider than a small screen.
  place: {flexShrink: 1},
  button: {height: 48, paddingVertical: 0, paddingHorizontal: 8, borderWidth: 0},
  outlined: {borderWidth: 1.5},
  primaryLabel: {lineHeight: 18},
});
