import {use, useEffect, useState} from 'react';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';
import type {Country} from '@/models/content';
import {GeneralStateContext} from '@/state/generalState/GeneralStateProvider';
import {loadCountries} from '@/state/generalState/loadCountries';
import {useTheme} from '@/theme/useTheme';

export function VMTextInputSection() {
  const {colors, roles} = useTheme();
  const [text, setText] = useState('');
  const [phone, setPhone] = useState('722123456');
  const [country, setCountry] = useState<Country>();
  const [amount, setAmount] = useState('50');
  const {setCountries} = use(GeneralStateContext);
  useEffect(() => {
    loadCountries().then(setCountries, () => undefined);
  }, [setCountries]);
  const shared = {value: text, onChange: setText};

  return (
    <Section>
      <Example title="label, required, subtitle, information">
        <VMTextInput
          {...shared}
          required
          labelText="Adresa de email"
          subtitle="(pentru confirmare)"
          placeholderText="Introdu adresa de email"
          information="Trimitem aici confirmarea comenzii."
          keyboardType="email-address"
          testID="gallery/email"
        />
      </Example>
      <Example title="error">
        <VMTextInput
          {...shared}
          hasError
          required
          labelText="Numele Companiei"
          errorMessage="Acest camp este obligatoriu"
          placeholderText="Introdu numele companiei"
          icon={<VMIconFont name="error" size={25} color={colors.primaryColor} />}
        />
      </Example>
      <Example title="password with its eye">
        <VMTextInput
          password
          value="parola"
          labelText="Parola"
          icon={
            <VMIconFont
              name="eye-inactive"
              size={25}
              color={roles.placeholder}
              label="Arata parola"
              onPress={() => undefined}
            />
          }
        />
      </Example>
      <Example title="phone with country">
        <VMTextInput
          isPhoneNumber
          labelText="Numar de telefon"
          value={phone}
          onChange={setPhone}
          keyboardType="phone-pad"
          currentSelectedCountry={country}
          onSelectedCountry={setCountry}
        />
      </Example>
      <Example title="several lines, disabled, amount">
        <VMTextInput multiline {...shared} labelText="Mesaj" inputStyle={{height: 96, paddingTop: 12}} />
        <VMTextInput disabled value="Bucuresti" labelText="Judet" />
        <VMTextInput
          highlightInputOnActive
          activeColor={colors.primaryColor}
          keyboardType="number-pad"
          maxLength={5}
          value={amount}
          onChange={setAmount}
          permanentPlaceholder={amount && 'lei'}
          containerStyle={{marginHorizontal: 20}}
          inputStyle={{textAlign: 'center'}}
          placeholderText="Introdu suma dorita (lei)"
        />
      </Example>
    </Section>
  );
}
