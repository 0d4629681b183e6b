/*
 * Connects the general text field to one value of a form, which supplies the text and the error
 * and receives what is typed after `toValue` has converted it. One input has to serve several
 * owners, so its ref and its blur event are passed on to each of them. An error whose message
 * starts with 'complexity' still marks the field as wrong, but its text is left out.
 */
import type {ReactNode, Ref} from 'react';
import {Controller, type Control, type FieldError, type FieldValues, type Path} from 'react-hook-form';
import {StyleSheet} from 'react-native';

import {useAutoFocus} from '@/components/VMTextInput/useAutoFocus';
import {VMTextInput, type VMTextInputProps} from '@/components/VMTextInput/VMTextInput';
import type {TextInput} from '@/theme/TextInput';

import {ErrorSign} from './ErrorSign';
import {useFieldPlace} from './fieldPlaces';
import type {FormRuleSet} from './rules';

/**
 * The omitted props are set from the form's state; a caller who needs the input itself uses
 * `inputRef`.
 */
export interface FormTextFieldProps<Values extends FieldValues> extends Omit<
  VMTextInputProps,
  'ref' | 'value' | 'onChange' | 'hasError' | 'errorMessage' | 'icon'
> {
  control: Control<Values>;
  name: Path<Values>;
  rules?: FormRuleSet;
  inputRef?: Ref<TextInput>;
  /** Converts the typed text to the form's value. */
  toValue?: (text: string) => string;
  /** Shown at the end of the field; by default an error icon while the field is invalid. */
  renderIcon?: (error: FieldError | undefined) => ReactNode;
}

/**
 * Handles both kinds of ref, functions and objects, and does nothing when there is none.
 */
const setRef = (ref: Ref<TextInput> | undefined, input: TextInput | null) => {
  if (typeof ref === 'function') {
    ref(input);
  } else if (ref) {
    ref.current = input;
  }
};

/** A text field of a react-hook-form. Errors of the password rules are shown by `PasswordComplexity` instead. */
export function FormTextField<Values extends FieldValues>({
  control,
  name,
  rules,
  inputRef,
  toValue = text => text,
  renderIcon = error => error && <ErrorSign />,
  autoFocus = false,
  inputStyle,
  ...inputProps
}: FormTextFieldProps<Values>) {
  const place = useFieldPlace(name);
  // `VMTextInput` leaves the focus alone when it is given a ref, as it is here, so `autoFocus` is
  // taken out of its props and handled by this hook.
  const ownInput = useAutoFocus(autoFocus);
  return (
    <Controller
      control={control}
      name={name}
      rules={rules as object}
      render={({field, fieldState: {error}}) => (
        <VMTextInput
          {...inputProps}
          ref={input => {
            // The form, the scroll view, the focus timer and the caller all need the same input,
            // but a component takes only one ref.
            field.ref(input);
            place(input);
            setRef(ownInput, input);
            setRef(inputRef, input);
          }}
          value={field.value}
          onChange={text => field.onChange(toValue(text))}
          onBlur={() => {
            field.onBlur();
            // This handler replaces the `onBlur` that was spread in with `inputProps`, so the
            // caller's has to be called by hand.
            inputProps.onBlur?.();
          }}
          hasError={!!error}
          errorMessage={error?.message?.startsWith('complexity') ? '' : error?.message}
          icon={renderIcon(error)}
          inputStyle={[inputProps.multiline && styles.lines, inputStyle]}
        />
      )}
    />
  );
}

/**
 * Applied to multiline fields only, and before `inputStyle`, so a caller can still choose another
 * height.
 */
const styles = StyleSheet.create({lines: {height: 120, paddingVertical: 12, textAlignVertical: 'top'}});
