import {type Control, Controller, type FieldValues, type Path} from 'react-hook-form';
import {View} from 'react-native';

import {useFieldPlace} from './fieldPlaces';
import {LabelledCheckbox, type LabelledCheckboxProps} from './LabelledCheckbox';
import {given} from './rules';

interface FormCheckboxProps<Values extends FieldValues> extends Omit<
  LabelledCheckboxProps,
  'checked' | 'onPress' | 'error'
> {
  control: Control<Values>;
  name: Path<Values>;
  /** Has to be ticked. */
  required?: boolean;
}

/** A `LabelledCheckbox` of a react-hook-form. */
export function FormCheckbox<Values extends FieldValues>({
  control,
  name,
  required = false,
  ...checkbox
}: FormCheckboxProps<Values>) {
  const place = useFieldPlace(name);
  return (
    <Controller
      control={control}
      name={name}
      rules={{validate: required ? given : undefined}}
      render={({field: {value, onChange}, fieldState: {error}}) => (
        <View ref={place}>
          <LabelledCheckbox
            {...checkbox}
            checked={Boolean(value)}
            error={error?.message}
            onPress={() => onChange(!value)}
          />
        </View>
      )}
    />
  );
}
