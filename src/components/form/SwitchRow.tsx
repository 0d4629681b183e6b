import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Switch, View, type ViewStyle} from 'react-native';

import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface SwitchRowProps {
  label: string;
  /** Replaces the drawn label, of which a screen reader still hears: for formatted texts, or one with a button beside it. */
  children?: ReactNode;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

/** Without it browsers draw the thumb green. Not available on phones. */
const browserLook = {activeThumbColor: '#fff'};

/** A setting that takes effect at once. */
export function SwitchRow({label, children, isOn, onChange, disabled, style, testID}: SwitchRowProps) {
  const {colors, roles} = useTheme();
  return (
    <View style={[styles.row, style]}>
      <View style={styles.label}>{children ?? <Text variant="label">{label}</Text>}</View>
      <Switch
        value={isOn}
        onValueChange={onChange}
        disabled={disabled}
        accessibilityLabel={label}
        testID={testID}
        trackColor={{false: roles.divider, true: colors.primaryColor}}
        thumbColor={colors.white}
        {...browserLook}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, minHeight: 44},
  label: {flex: 1},
});
