/*
 * Binds one named address field to the form, taking its looks, texts and rules by that name. The
 * spread order matters: looks first, then the return-key behaviour, then the caller's props, so a
 * caller can replace the earlier ones.
 */
import {StyleSheet} from 'react-native';

import {FormTextField, type FormTextFieldProps} from '@/components/form/FormTextField';
import {findText} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';
import {useTheme} from '@/theme/useTheme';

import {type AddressFieldName, fieldLooks} from './fieldLooks';
import {fieldRules} from './fieldRules';
import type {AddressFormState} from './useAddressForm';

interface AddressFieldProps extends Omit<
  FormTextFieldProps<CustomerAddress>,
  'control' | 'name' | 'required'
> {
  state: Pick<AddressFormState, 'form'>;
  name: AddressFieldName;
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
  // textKey only builds the translation keys, so it is kept out of the props handed to the input.
  const {textKey, ...look} = fieldLooks[name];
  const locked = input.disabled && {color: roles.mutedText};
  // blurOnSubmit: false keeps the keyboard open while the focus moves on. Without a next field
  // this is undefined, and spreading that adds nothing.
  const leadsOn = next && {
    returnKeyType: 'next' as const,
    blurOnSubmit: false,
    onSubmitEditing: () => form.setFocus(next),
  };
  // The required mark follows the rules in use, so a caller that passes other rules changes the
  // mark with them.
  return (
    <FormTextField
      control={form.control}
      name={name}
      rules={rules}
      required={rules.required !== undefined}
      labelText={findText(`basket:checkout:formStrings:${textKey}:label`)}
      placeholderText={findText(`basket:checkout:formStrings:${textKey}:placeholder`)}
      testID={`AddressForm/${name}`}
      {...look}
      {...leadsOn}
      {...input}
      labelStyle={locked}
      inputStyle={[input.multiline && styles.twoLines, locked]}
    />
  );
}

const styles = StyleSheet.create({twoLines: {height: 75}});
