/*
 * Binds a select field to one value of a form: the form supplies the value and the error, and a
 * choice is written back to it before the caller hears of it.
 */
import {type Control, Controller, type FieldValues, type Path, type PathValue} from 'react-hook-form';

import {useFieldPlace} from './fieldPlaces';
import type {FormRuleSet} from './rules';
import {SelectField, type SelectFieldProps} from './SelectField';

/**
 * `Name` is a type parameter of its own so that the options and `onChange` get the type of that
 * one field, not a union of the types of all fields.
 */
interface FormSelectProps<Values extends FieldValues, Name extends Path<Values>> extends Omit<
  SelectFieldProps<PathValue<Values, Name>>,
  'value' | 'onChange' | 'error' | 'ref'
> {
  control: Control<Values>;
  name: Name;
  rules?: FormRuleSet;
  /** Called after the form has the new value: for fields that depend on it. */
  onChange?: (value: PathValue<Values, Name>) => void;
}

/** A `SelectField` of a react-hook-form. */
export function FormSelect<Values extends FieldValues, Name extends Path<Values>>({
  control,
  name,
  rules,
  onChange,
  ...select
}: FormSelectProps<Values, Name>) {
  // Ties the select to its field name, by which `FormScrollView` looks up the places of invalid
  // fields.
  const place = useFieldPlace(name);
  return (
    <Controller
      control={control}
      name={name}
      rules={rules as object}
      render={({field, fieldState: {error}}) => (
        <SelectField
          {...select}
          ref={place}
          value={field.value}
          onChange={value => {
            // The form must have the new value before the caller's `onChange` runs, since that may
            // read or reset fields that depend on it.
            field.onChange(value);
            onChange?.(value);
          }}
          error={error?.message}
        />
      )}
    />
  );
}
