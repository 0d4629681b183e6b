import {Controller} from 'react-hook-form';
import {StyleSheet} from 'react-native';

import type {FormRuleSet} from '@/components/form/rules';
import {VMTextInput, type VMTextInputProps} from '@/components/VMTextInput/VMTextInput';
import {ErrorSign} from '@/components/form/ErrorSign';
import {findText} from '@/i18n';
import {useTheme} from '@/theme/useTheme';

import {type AddressFieldName, fieldLooks} from './fieldLooks';
import {fieldRules} from './fieldRules';
import type {AddressFormState} from './useAddressForm';

interface AddressFieldProps extends Omit<
  VMTextInputProps,
  'ref' | 'value' | 'onChange' | 'hasError' | 'errorMessage' | 'icon' | 'required'
> {
  state: Pick<AddressFormState, 'form'>;
  name: AddressFieldName;
  rules?: FormRuleSet;
  /** The field that the keyboard's return key focuses. */
  next?: AddressFieldName;
}

/** A text field of the address form. */
export function AddressField({
  state: {form},
  name,
  rules = fieldRules[name],
  next,
  ...input
}: AddressFieldProps) {
  const {roles} = useTheme();
  const {textKey, ...look} = fieldLooks[name];
  const locked = input.disabled && {color: roles.mutedText};
  const leadsOn = next && {
    returnKeyType: 'next' as const,
    blurOnSubmit: false,
    onSubmitEditing: () => form.setFocus(next),
  };
  return (
    <Controller
      control={form.control}
      name={name}
      rules={rules as object}
      render={({field, fieldState: {error}}) => (
        <VMTextInput
          required={rules.required !== undefined}
          labelText={findText(`basket:checkout:formStrings:${textKey}:label`)}
          placeholderText={findText(`basket:checkout:formStrings:${textKey}:placeholder`)}
          testID={`AddressForm/${name}`}
          {...look}
          {...leadsOn}
          {...input}
          labelStyle={locked}
          inputStyle={[input.multiline && styles.lines, locked]}
          ref={field.ref}
          value={field.value}
          onChange={field.onChange}
          onBlur={() => {
            field.onBlur();
            input.onBlur?.();
          }}
          hasError={!!error}
          errorMessage={error?.message}
          icon={error && <ErrorSign />}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({lines: {height: 75, paddingVertical: 12, textAlignVertical: 'top'}});
