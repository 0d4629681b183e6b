import type {Control, UseFormReturn} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';

import {FormTextField} from '@/components/form/FormTextField';
import type {FormRuleSet} from '@/components/form/rules';
import {t} from '@/i18n';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {cardNumberFormatter, cardRules, expirationDateFormatter} from './cardInput';

export type CardValues = {number: string; expiry: string; cvc: string; holderName: string};

/** The card's number, its expiry date, its security code and its owner. */
export function CardFields({form, disabled}: {form: UseFormReturn<CardValues>; disabled: boolean}) {
  const rules: Record<keyof CardValues, FormRuleSet> = cardRules();
  const control: Control<CardValues> = form.control;
  return (
    <View>
      <FormTextField
        control={control}
        name="number"
        rules={rules.number}
        toValue={text => cardNumberFormatter(form.getValues('number'), text)}
        labelText={t('basket:checkout:formStrings:cardNumber:label')}
        placeholderText={t('basket:checkout:formStrings:cardNumber:placeholder')}
        keyboardType="number-pad"
        autoComplete="cc-number"
        disabled={disabled}
        testID="CardForm/Number"
      />
      <View style={styles.row}>
        <FormTextField
          control={control}
          name="expiry"
          rules={rules.expiry}
          toValue={text => expirationDateFormatter(form.getValues('expiry'), text)}
          labelText={t('basket:checkout:formStrings:cardExpireDate:label')}
          placeholderText={t('basket:checkout:formStrings:cardExpireDate:placeholder')}
          keyboardType="number-pad"
          autoComplete="cc-exp"
          disabled={disabled}
          containerStyle={styles.half}
          testID="CardForm/Expiry"
        />
        <FormTextField
          control={control}
          name="cvc"
          rules={rules.cvc}
          labelText={t('basket:checkout:formStrings:cardCVC:label')}
          placeholderText={t('basket:checkout:formStrings:cardCVC:placeholder')}
          keyboardType="number-pad"
          autoComplete="cc-csc"
          maxLength={3}
          disabled={disabled}
          containerStyle={styles.half}
          testID="CardForm/Cvc"
        />
      </View>
      <FormTextField
        control={control}
        name="holderName"
        rules={rules.holderName}
        labelText={t('basket:checkout:formStrings:cardName:label')}
        placeholderText={t('basket:checkout:formStrings:cardName:placeholder')}
        autoCapitalize="words"
        autoComplete="cc-name"
        disabled={disabled}
        testID="CardForm/HolderName"
      />
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', gap: DEFAULT_SIZE}, half: {flex: 1}});
