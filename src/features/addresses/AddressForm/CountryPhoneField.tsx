import {useWatch} from 'react-hook-form';

import {AddressField} from './AddressField';
import {phoneRulesIn} from './fieldRules';
import type {AddressFormState} from './useAddressForm';

/** A phone number behind the prefix of the address's country. */
export function CountryPhoneField({state}: {state: Pick<AddressFormState, 'form' | 'countries'>}) {
  const code = useWatch({control: state.form.control, name: 'country_code'}) ?? '';
  const country = state.countries.find(listed => listed.code === code);
  return (
    <AddressField
      state={state}
      name="telephone"
      next="street"
      rules={phoneRulesIn(code)}
      disabled={!code}
      autoComplete={country ? 'tel-national' : 'tel'}
      isPhoneNumber={country !== undefined}
      phonePrefix={country?.phone_prefix}
      countryCode={country?.code}
    />
  );
}
