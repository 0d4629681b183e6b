import {use, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {useFeatureFlag} from '@/config/featureFlags';
import {ValidatePhoneNumberModal} from '@/features/session/ValidatePhoneNumberModal/ValidatePhoneNumberModal';
import {t} from '@/i18n';
import type {Country} from '@/models/content';
import {GeneralStateContext} from '@/state/generalState/GeneralStateProvider';
import {fonts} from '@/theme/fonts';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {splitPhoneNumber} from '@/utils/phone';

interface PhoneNumberProps {
  telephone: string;
  isValidated: boolean;
}

/** A number abroad is shown beside its country's prefix; one of an unknown country stays whole. */
function partsOf(telephone: string, countries: Country[]) {
  const {prefix, number} = splitPhoneNumber(
    telephone,
    countries.map(({phone_prefix}) => phone_prefix),
  );
  const country = countries.find(({phone_prefix}) => phone_prefix === prefix);
  return telephone && country
    ? {
        value: number,
        isPhoneNumber: true,
        currentSelectedCountry: country,
        phonePrefix: country.phone_prefix,
        countryCode: country.code,
      }
    : {value: telephone};
}

/** The customer's telephone, which only a code by SMS can change. */
export function PhoneNumber({telephone, isValidated}: PhoneNumberProps) {
  const {roles} = useTheme();
  const hasPrefix = useFeatureFlag().getFeatureFlagValue('abroadDelivery');
  const {countries} = use(GeneralStateContext);
  const [isOpen, setIsOpen] = useState(false);
  const label = t('register:formStrings:mobile:label');

  return (
    <View>
      <View style={styles.head}>
        <Text variant="label" style={styles.label}>
          {label}
          {!!telephone && (
            <Text tone={isValidated ? 'success' : 'primary'}>
              {` ${t(isValidated ? 'phoneValidation:validated' : 'phoneValidation:invalid')} `}
            </Text>
          )}
        </Text>
        <VMButton
          width={100}
          look="outlined"
          size="medium"
          accessabilityLabel="Profile/ChangePhone"
          buttonStyle={styles.button}
          onPress={() => setIsOpen(true)}
        >
          {t(
            isValidated
              ? 'phoneValidation:change'
              : telephone
                ? 'phoneValidation:validate'
                : 'phoneValidation:addNew',
          )}
        </VMButton>
      </View>
      <VMTextInput
        disabled
        accessibilityLabel={label}
        testID="Profile/Phone"
        inputStyle={{color: roles.mutedText}}
        {...(hasPrefix ? partsOf(telephone, countries ?? []) : {value: telephone})}
      />
      {isOpen && (
        <ValidatePhoneNumberModal
          visible
          telephone={telephone}
          disabledPhoneInput={false}
          changeNumber={isValidated}
          onClose={() => setIsOpen(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, marginBottom: 6},
  label: {flex: 1, fontFamily: fonts.boldFont},
  button: {minHeight: 30, paddingVertical: 0},
});
