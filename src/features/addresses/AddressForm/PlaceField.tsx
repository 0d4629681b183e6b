import {Controller} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {VMDropdown} from '@/components/VMDropdown/VMDropdown';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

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
export function PlaceField({state, name, label, placeholder, selected, disabled, onPress}: PlaceFieldProps) {
  const {roles} = useTheme();
  return (
    <View testID={`AddressForm/${name}`}>
      <Text variant="label" style={[styles.label, disabled && {color: roles.mutedText}]}>
        {label}
        <Text tone="primary">*</Text>
      </Text>
      <Controller
        control={state.form.control}
        name={name}
        rules={rules[name]}
        render={({field, fieldState: {error}}) => (
          <VMDropdown
            label={label}
            selected={(selected ?? field.value) || null}
            placeholder={placeholder}
            disabled={disabled}
            hasError={!!error}
            errorMessage={error?.message}
            onPress={onPress}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({label: {marginBottom: 6, fontFamily: fonts.boldFont, lineHeight: 18}});
