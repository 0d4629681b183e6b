import {useState} from 'react';
import {useWatch} from 'react-hook-form';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CountriesModal} from '@/components/CountriesModal/CountriesModal';
import {t} from '@/i18n';
import type {Country} from '@/models/content';

import type {AddressFieldName} from './fieldLooks';
import {PlaceField} from './PlaceField';
import type {AddressFormState} from './useAddressForm';

interface CountryFieldProps {
  state: Pick<AddressFormState, 'form' | 'countries' | 'withRo'>;
  /** Cleared when another country is chosen. */
  emptied: readonly AddressFieldName[];
  disabled?: boolean;
}

export function CountryField({state, emptied, disabled}: CountryFieldProps) {
  const {form, countries, withRo} = state;
  const insets = useSafeAreaInsets();
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [code = '', name = ''] = useWatch({control: form.control, name: ['country_code', 'country']});
  const listed = countries.find(country => country.code === code);
  // A saved address keeps its country even when the list no longer contains it.
  const country = listed ?? (code ? {code, name: name || code, phone_prefix: '', active: true} : null);

  const choose = (chosen: Country | undefined) => {
    setIsPickerOpen(false);
    if (!chosen || chosen.code === code) {
      return;
    }
    emptied.forEach(field => form.setValue(field, ''));
    form.setValue('country', chosen.name);
    form.setValue('country_code', chosen.code, {shouldValidate: true});
  };

  return (
    <>
      <PlaceField
        state={state}
        name="country_code"
        label="Tara"
        placeholder={t('basket:checkout:selectCountry')}
        selected={country?.name}
        disabled={disabled}
        onPress={() => setIsPickerOpen(true)}
      />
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
