/*
 * Wraps `FormTextField` with the defaults of a phone number. A feature flag decides between a
 * plain field and one with a separate country prefix, and the caller's props override either set.
 */
import type {FieldValues} from 'react-hook-form';

import {FormTextField, type FormTextFieldProps} from '@/components/form/FormTextField';
import {useFeatureFlag} from '@/config/featureFlags';
import {t} from '@/i18n';
import type {Country} from '@/models/content';

interface PhoneFieldProps<Values extends FieldValues> extends FormTextFieldProps<Values> {
  country: Country;
  onSelectCountry: (country: Country) => void;
}

/** A phone number. If the shop delivers abroad, the prefix is selected separately. */
export function PhoneField<Values extends FieldValues>({
  country,
  onSelectCountry,
  ...fieldProps
}: PhoneFieldProps<Values>) {
  // The flag also selects the autofill hint: with a separate prefix the field needs the national
  // number alone, otherwise the whole number. While it is off, spreading `false` adds no props,
  // and `country` and `onSelectCountry` go unused.
  const hasCountry = useFeatureFlag().getFeatureFlagValue('abroadDelivery');
  return (
    <FormTextField
      required
      labelText={t('register:formStrings:mobile:label')}
      placeholderText={t('register:formStrings:mobile:placeholder')}
      keyboardType="phone-pad"
      textContentType="telephoneNumber"
      autoComplete={hasCountry ? 'tel-national' : 'tel'}
      testID="mobileField"
      {...(hasCountry && {
        isPhoneNumber: true,
        currentSelectedCountry: country,
        phonePrefix: country.phone_prefix,
        countryCode: country.code,
        onSelectedCountry: onSelectCountry,
      })}
      {...fieldProps}
    />
  );
}
