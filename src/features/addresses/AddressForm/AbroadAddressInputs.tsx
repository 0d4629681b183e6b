import {useState} from 'react';
import {useWatch} from 'react-hook-form';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CountriesModal} from '@/components/CountriesModal/CountriesModal';
import {t} from '@/i18n';
import type {Country} from '@/models/content';
import {internationalNumber} from '@/utils/internationalNumber';
import {validateInternationalPhoneNumber} from '@/utils/validators';

import {AddressField} from './AddressField';
import {abroadRules, fieldRules} from './fieldRules';
import {PlaceField} from './PlaceField';
import type {AddressFormState} from './useAddressForm';

/** Country and phone, and for another country than Romania the place, which no list of ours knows. */
export function AbroadAddressInputs({state}: {state: AddressFormState}) {
  const {form, countries, fromBilling, withRo, isDomestic} = state;
  const insets = useSafeAreaInsets();
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [code = '', name = ''] = useWatch({control: form.control, name: ['country_code', 'country']});
  const listed = countries.find(country => country.code === code);
  // An address can be older than the list of countries: it keeps its own.
  const country = listed ?? (code ? {code, name: name || code, phone_prefix: '', active: true} : null);

  const choose = (chosen: Country | undefined) => {
    setIsPickerOpen(false);
    if (!chosen || chosen.code === code) {
      return;
    }
    (['telephone', 'region', 'city', 'street', 'zip_code'] as const).forEach(field =>
      form.setValue(field, ''),
    );
    form.setValue('country', chosen.name);
    form.setValue('country_code', chosen.code, {shouldValidate: true});
  };

  const phoneRules = {
    required: fieldRules.telephone.required,
    validate: (phone: unknown) =>
      validateInternationalPhoneNumber(
        internationalNumber(String(phone), code) ?? '',
        code,
        t('basket:checkout:errors:internationalValidPhone'),
      ),
  };

  return (
    <>
      <PlaceField
        state={state}
        name="country_code"
        label="Tara"
        placeholder={t('basket:checkout:selectCountry')}
        selected={country?.name}
        onPress={() => setIsPickerOpen(true)}
      />
      {!fromBilling && (
        <AddressField
          state={state}
          name="telephone"
          next="street"
          rules={phoneRules}
          disabled={!country}
          autoComplete={listed ? 'tel-national' : 'tel'}
          isPhoneNumber={listed !== undefined}
          phonePrefix={listed?.phone_prefix}
          countryCode={listed?.code}
        />
      )}
      {!isDomestic && (
        <>
          <AddressField
            state={state}
            name="region"
            next="city"
            rules={abroadRules.region}
            labelText="Regiune"
            placeholderText="Selecteaza regiunea"
          />
          <AddressField
            state={state}
            name="city"
            next="street"
            rules={abroadRules.city}
            labelText="Localitate"
            placeholderText="Selecteaza localitatea"
          />
          <AddressField state={state} name="street" rules={abroadRules.street} multiline />
          <AddressField state={state} name="zip_code" rules={abroadRules.zip_code} />
        </>
      )}
      <CountriesModal
        visible={isPickerOpen}
        onCloseModal={() => setIsPickerOpen(false)}
        selectedCountry={country}
        handleCountrySelect={choose}
        insets={insets}
        withRo={withRo}
      />
    </>
  );
}
