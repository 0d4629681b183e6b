import {Controller} from 'react-hook-form';

import {useFieldPlace} from '@/components/form/fieldPlaces';
import {PickerField} from '@/components/form/PickerField';

import {abroadRules, fieldRules} from './fieldRules';
import type {AddressFormState} from './useAddressForm';

interface PlaceFieldProps {
  state: Pick<AddressFormState, 'form'>;
  name: 'region' | 'city' | 'country_code';
  label: string;
  placeholder: string;
  /** The displayed text; by default the value itself. */
  selected?: string;
  disabled?: boolean;
  onPress: () => void;
}

const rules = {region: fieldRules.region, city: fieldRules.city, country_code: abroadRules.country_code};

/** A required field of the address form whose value is picked from a list. */
export function PlaceField({state, name, selected, ...picker}: PlaceFieldProps) {
  const place = useFieldPlace(name);
  return (
    <Controller
      control={state.form.control}
      name={name}
      rules={rules[name]}
      render={({field, fieldState: {error}}) => (
        <PickerField
          {...picker}
          ref={place}
          required
          selected={selected ?? field.value}
          error={error?.message}
          testID={`AddressForm/${name}`}
        />
      )}
    />
  );
}
