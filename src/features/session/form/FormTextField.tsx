import type {ReactNode, Ref} from 'react';
import {Controller, type Control, type FieldError, type FieldValues, type Path} from 'react-hook-form';

import type {FormRuleSet} from '@/components/formRules/useFormRules';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMTextInput, type VMTextInputProps} from '@/components/VMTextInput/VMTextInput';
import type {TextInput} from '@/theme/TextInput';
import {useTheme} from '@/theme/useTheme';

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

export function ErrorSign() {
  const {colors} = useTheme();
  return <VMIconFont name="error" size={25} color={colors.primaryColor} />;
}

/** A text field of a react-hook-form. Errors of the password rules are shown by `PasswordComplexity` instead. */
export function FormTextField<Values extends FieldValues>({
  control,
  name,
  rules,
  inputRef,
  toValue = text => text,
  renderIcon = error => error && <ErrorSign />,
  ...inputProps
}: FormTextFieldProps<Values>) {
  return (
    <Controller
      control={control}
      name={name}
      rules={rules as object}
      render={({field, fieldState: {error}}) => (
        <VMTextInput
          {...inputProps}
          ref={inputRef}
          value={field.value}
          onChange={text => field.onChange(toValue(text))}
          onBlur={() => {
            field.onBlur();
            inputProps.onBlur?.();
          }}
          hasError={!!error}
          errorMessage={error?.message?.startsWith('complexity') ? '' : error?.message}
          icon={renderIcon(error)}
        />
      )}
    />
  );
}
