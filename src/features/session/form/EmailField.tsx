import type {FieldValues} from 'react-hook-form';

import {FormTextField, type FormTextFieldProps} from '@/components/form/FormTextField';
import {t} from '@/i18n';

export const EmailField = <Values extends FieldValues>(props: FormTextFieldProps<Values>) => (
  <FormTextField
    required
    labelText={t('register:formStrings:email:label')}
    placeholderText={t('register:formStrings:email:placeholder')}
    keyboardType="email-address"
    textContentType="emailAddress"
    testID="emailField"
    // Keyboards append a space to an autocompleted address.
    toValue={text => text.trim()}
    {...props}
  />
);
