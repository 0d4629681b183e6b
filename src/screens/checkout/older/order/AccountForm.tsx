import type {Control} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {CardFrame} from '@/components/Card/CardFrame';
import {FormTextField} from '@/components/form/FormTextField';
import {atMost, required} from '@/components/form/rules';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {CheckoutHeading} from '@/features/checkout/CheckoutHeading';
import {t} from '@/i18n';
import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';
import {validatePhoneNumber} from '@/utils/validators';

export type AccountValues = {telephone: string};

const phoneRules = {
  required,
  maxLength: atMost(15),
  validate: (value: unknown) => validatePhoneNumber(value, t('basket:checkout:errors:validPhone')),
};

/** Asks for a phone number where the account has none. */
export function AccountForm({control}: {control: Control<AccountValues>}) {
  const {roles} = useTheme();
  const email = useSelector(getCartInfoState).cart?.email ?? '';
  const locked = {color: roles.mutedText};
  return (
    <View style={styles.part}>
      <CheckoutHeading>{t('basket:checkout:accountDetails')}</CheckoutHeading>
      <CardFrame style={styles.card}>
        <VMTextInput
          required
          disabled
          labelText={t('basket:checkout:emailAddress')}
          keyboardType="email-address"
          value={email}
          labelStyle={locked}
          inputStyle={locked}
          testID="SummaryGuestUser/Email"
        />
        <FormTextField
          required
          control={control}
          name="telephone"
          rules={phoneRules}
          labelText={t('basket:checkout:formStrings:mobile:label')}
          placeholderText={t('basket:checkout:formStrings:mobile:placeholder')}
          keyboardType="phone-pad"
          textContentType="telephoneNumber"
          autoComplete="tel"
          testID="SummaryGuestUser/Phone"
        />
      </CardFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  part: {gap: 10},
  card: {marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE},
});
