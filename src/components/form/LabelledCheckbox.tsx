import type {ReactNode, Ref} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

export interface LabelledCheckboxProps {
  /** Of the box. */
  ref?: Ref<View>;
  label: string;
  /** Replaces the label, of which a screen reader still hears: for texts with links. */
  children?: ReactNode;
  checked: boolean;
  onPress: () => void;
  /** Replaces `onPress` where the text is pressed. */
  onPressLabel?: () => void;
  error?: string;
  disabled?: boolean;
  /** A round tick. */
  isRound?: boolean;
  testID: string;
}

/** A checkbox whose text can be pressed as well. */
export function LabelledCheckbox({
  ref,
  label,
  children = label,
  checked,
  onPress,
  onPressLabel = onPress,
  error,
  disabled = false,
  isRound = false,
  testID,
}: LabelledCheckboxProps) {
  const {colors, roles} = useTheme();
  return (
    <View>
      <View style={styles.row}>
        <VMCheckbox
          ref={ref}
          isRound={isRound}
          checked={checked}
          color={colors.green}
          disabled={disabled}
          testID={testID}
          checkboxStyle={styles.box}
          accessibilityLabel={error ? `${label}, ${error}` : label}
          onPress={onPress}
        />
        <Text
          variant="body"
          suppressHighlighting
          onPress={disabled ? undefined : onPressLabel}
          style={[styles.label, disabled && {color: roles.mutedText}]}
        >
          {children}
        </Text>
      </View>
      {!!error && (
        <Text variant="caption" tone="error" accessibilityLiveRegion="polite" style={styles.error}>
          {error}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: SMALL_SIZE},
  // Aligned with the first line of the text.
  box: {marginTop: -2},
  label: {flexShrink: 1},
  error: {marginTop: 4},
});
