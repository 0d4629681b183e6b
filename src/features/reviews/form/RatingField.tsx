/*
 * Connects the star picker to a react-hook-form field. The form's value goes into the picker, and
 * a pressed star comes back through `onChange`; when the `given` rule fails, its message appears
 * below the row.
 */
import {type Control, Controller, type FieldValues, type Path} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {useFieldPlace} from '@/components/form/fieldPlaces';
import {given} from '@/components/form/rules';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {StarPicker} from './StarPicker';

interface RatingFieldProps<Values extends FieldValues> {
  control: Control<Values>;
  /**
   * The type accepts the path of any field, so the caller must name one that holds a number.
   */
  name: Path<Values>;
  /** Beside the stars. */
  label?: string;
}

/** The required number of stars. 0: none chosen yet. */
export function RatingField<Values extends FieldValues>({control, name, label}: RatingFieldProps<Values>) {
  // Attached to the outermost view, so the place covers the label, the stars and the error.
  const place = useFieldPlace(name);
  return (
    <Controller
      control={control}
      name={name}
      rules={{validate: given}}
      render={({field: {value, onChange}, fieldState: {error}}) => (
        <View ref={place} style={styles.field}>
          <View style={styles.row}>
            {label && <Text variant="label">{label}</Text>}
            <StarPicker rating={value} size={label ? 18 : 32} onChange={onChange} />
          </View>
          {error && (
            <Text variant="caption" tone="error" accessibilityLiveRegion="polite">
              {error.message}
            </Text>
          )}
        </View>
      )}
    />
  );
}

/**
 * The minimum height of 44 exceeds both star sizes, 18 with a label and 32 without, so the row is
 * equally high either way.
 */
const styles = StyleSheet.create({
  field: {gap: SMALL_SIZE, marginBottom: DEFAULT_SIZE},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44},
});
