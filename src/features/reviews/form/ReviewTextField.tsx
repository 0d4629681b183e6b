/*
 * Presets the shared form text field for long input. The caller's props are spread last and so win
 * over the presets: passing `inputStyle` replaces the height and padding below instead of adding
 * to them.
 */
import {StyleSheet} from 'react-native';
import type {FieldValues} from 'react-hook-form';

import {FormTextField, type FormTextFieldProps} from '@/components/form/FormTextField';

/** The field for a text of several lines. */
export const ReviewTextField = <Values extends FieldValues>(props: FormTextFieldProps<Values>) => (
  <FormTextField required multiline autoCapitalize="sentences" inputStyle={styles.lines} {...props} />
);

const styles = StyleSheet.create({
  lines: {height: 120, paddingVertical: 12, textAlignVertical: 'top'},
});
