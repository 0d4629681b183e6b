import {type UseFormReturn, useWatch} from 'react-hook-form';
import {StyleSheet} from 'react-native';

import {FormTextField} from '@/components/form/FormTextField';
import {atMost, required} from '@/components/form/rules';
import {t} from '@/i18n';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {isIbanValid} from '@/utils/validators';

import type {BankDetails, ReturnValues} from './returnBody';
import {AS_GIFT_CARD, TO_CARD} from './returnOptions';

const checkIban = (iban: unknown) =>
  iban === '' || isIbanValid(iban, t('myAccount:returnProducts:errors:validIBAN'));

interface BankFieldsProps extends BankDetails {
  form: UseFormReturn<ReturnValues>;
}

/** What the chosen way of refund needs. */
export function BankFields({form, isVisible, isRequired}: BankFieldsProps) {
  const {control, setFocus} = form;
  const method = useWatch({control, name: 'refund_method'});
  if (method === AS_GIFT_CARD) {
    return (
      <Text variant="label" style={styles.note}>
        Vei primi pe email un gift card cu suma alocata.
      </Text>
    );
  }
  if (method !== TO_CARD || !isVisible) {
    return null;
  }
  const presence = isRequired ? {required} : {};
  const leadTo = (next: 'iban' | 'bank_name') => ({
    returnKeyType: 'next' as const,
    submitBehavior: 'submit' as const,
    onSubmitEditing: () => setFocus(next),
  });
  return (
    <>
      <FormTextField
        control={control}
        name="bank_account_owner"
        rules={presence}
        required={isRequired}
        labelText={t('myAccount:returnProducts:formStrings:accountOwner:label')}
        placeholderText={t('myAccount:returnProducts:formStrings:accountOwner:placeholder')}
        autoCapitalize="words"
        testID="Return/AccountOwner"
        {...leadTo('iban')}
      />
      <FormTextField
        control={control}
        name="iban"
        rules={{...presence, validate: checkIban}}
        required={isRequired}
        // Banks write it in groups of four.
        toValue={text => text.replace(/\s/g, '')}
        labelText={t('myAccount:returnProducts:formStrings:companyIBAN:label')}
        placeholderText={t('myAccount:returnProducts:formStrings:companyIBAN:placeholder')}
        autoCapitalize="characters"
        testID="Return/Iban"
        {...leadTo('bank_name')}
      />
      <FormTextField
        control={control}
        name="bank_name"
        rules={{...presence, maxLength: atMost(40)}}
        required={isRequired}
        labelText={t('myAccount:returnProducts:formStrings:companyBank:label')}
        placeholderText={t('myAccount:returnProducts:formStrings:companyBank:placeholder')}
        autoCapitalize="words"
        testID="Return/BankName"
      />
    </>
  );
}

const styles = StyleSheet.create({note: {marginBottom: MEDIUM_SIZE}});
