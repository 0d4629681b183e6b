import type {Ref} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {afterKeyboard} from '@/components/sheet/afterKeyboard';
import {VMDropdown} from '@/components/VMDropdown/VMDropdown';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {FieldLabel} from './FieldLabel';

export interface PickerFieldProps {
  label: string;
  /** By default the label. */
  placeholder?: string;
  /** The chosen value's text. */
  selected: string | undefined;
  required?: boolean;
  disabled?: boolean;
  error?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<View>;
}

/** A field whose value is picked elsewhere: in a sheet of the caller, or on another screen. */
export const PickerField = ({
  label,
  placeholder = label,
  selected,
  required = false,
  disabled = false,
  error,
  onPress,
  style,
  testID,
  ref,
}: PickerFieldProps) => (
  <View testID={testID} style={[styles.field, style]}>
    <FieldLabel required={required} disabled={disabled}>
      {label}
    </FieldLabel>
    <VMDropdown
      ref={ref}
      label={label}
      selected={selected || null}
      placeholder={placeholder}
      disabled={disabled}
      hasError={error !== undefined}
      errorMessage={error}
      containerStyle={styles.dropdown}
      onPress={() => afterKeyboard(onPress)}
    />
  </View>
);

const styles = StyleSheet.create({field: {marginBottom: DEFAULT_SIZE}, dropdown: {marginBottom: 0}});
