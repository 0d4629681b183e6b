/*
 * Binds a labelled checkbox to one boolean field of a form: the form holds the tick, and each
 * press writes the opposite value back.
 */
import {type Control, Controller, type FieldValues, type Path, type PathValue} from 'react-hook-form';

import {useFieldPlace} from './fieldPlaces';
import {LabelledCheckbox, type LabelledCheckboxProps} from './LabelledCheckbox';
import {given} from './rules';

/**
 * The omitted props are the ones that the form binding supplies itself.
 */
interface FormCheckboxProps<Values extends FieldValues> extends Omit<
  LabelledCheckboxProps,
  'ref' | 'checked' | 'onPress' | 'error'
> {
  control: Control<Values>;
  name: Path<Values>;
  /** Has to be ticked. */
  required?: boolean;
  /**
   * Hides only the message; a required box that isn't ticked still makes the form invalid.
   */
  hidesError?: boolean;
  /** Called after each change. */
  onToggle?: () => void;
}

/** A `LabelledCheckbox` of a react-hook-form. */
export function FormCheckbox<Values extends FieldValues>({
  control,
  name,
  required = false,
  hidesError = false,
  onToggle,
  ...checkbox
}: FormCheckboxProps<Values>) {
  const place = useFieldPlace(name);
  return (
    <Controller
      control={control}
      name={name}
      defaultValue={false as PathValue<Values, Path<Values>>}
      rules={{validate: required ? given : undefined}}
      render={({field: {value, onChange}, fieldState: {error}}) => (
        <LabelledCheckbox
          {...checkbox}
          ref={place}
          checked={Boolean(value)}
          error={hidesError ? undefined : error?.message}
          onPress={() => {
            // The form is updated first, so `onToggle` can already read the new value from it. A
            // value that is still undefined counts as not ticked and becomes true.
            onChange(!value);
            onToggle?.();
          }}
        />
      )}
    />
  );
}
