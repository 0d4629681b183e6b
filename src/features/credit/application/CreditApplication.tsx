import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {ErrorSign} from '@/components/form/ErrorSign';
import {FieldLabel} from '@/components/form/FieldLabel';
import {SelectField} from '@/components/form/SelectField';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {t} from '@/i18n';
import {getGlobalConfig} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {hasPromoRate, withInterest} from '../creditTexts';
import {creditRates} from './creditRules';
import {FintaraRateCard} from './FintaraRateCard';
import {type CreditApplicationInput, useCreditApplication} from './useCreditApplication';

interface CreditApplicationProps extends CreditApplicationInput {
  promoLabel: string;
  /** Name of the sheet with the occupations. */
  sheetName?: string;
  /** Shown above the rates. */
  children?: ReactNode;
}

/** The instalment plans and the form of a credit application. */
export function CreditApplication({promoLabel, sheetName, children, ...input}: CreditApplicationProps) {
  const {method} = input;
  const settings = useSelector(getGlobalConfig);
  const form = useCreditApplication(input);
  const disclaimer = settings?.checkoutDisclaimer?.[hasPromoRate(method) ? 'promo' : 'standard'];

  const textField = ({error, ...field}: typeof form.income, name: 'ID' | 'income', label: string) => (
    <VMTextInput
      {...field}
      required
      labelText={label}
      placeholderText={label}
      keyboardType="numeric"
      hasError={!!error}
      errorMessage={error}
      icon={error && <ErrorSign />}
      containerStyle={styles.field}
      testID={`Fintara/${name}`}
    />
  );

  return (
    <View style={styles.body}>
      {children}
      <FieldLabel required>{t('basket:checkout:fintara:rateNumber')}</FieldLabel>
      <View style={styles.rates}>
        {creditRates(method).map(offer => (
          <View key={`${offer.installment_no}-${offer.is_promo}`} style={styles.rate}>
            <FintaraRateCard
              item={offer}
              promoLabel={promoLabel}
              isSelected={offer === form.rate}
              onPress={() => form.chooseRate(offer)}
            />
          </View>
        ))}
      </View>
      <Text variant="caption" tone="muted">
        {t('basket:checkout:fintara:rateInfo')}
      </Text>
      {settings && !!disclaimer && (
        <Text variant="caption" tone="muted">
          {withInterest(disclaimer, settings)}
        </Text>
      )}
      {textField(form.socialNumber, 'ID', t('basket:checkout:fintara:ID'))}
      <SelectField
        required
        label={t('basket:checkout:fintara:professional')}
        sheetTitle={t('basket:checkout:fintara:chooseProfession')}
        sheetName={sheetName}
        choices={form.occupations.map(({occupation}) => ({value: occupation, label: occupation}))}
        value={form.occupation?.occupation}
        selected={form.occupation?.occupation}
        onChange={form.chooseOccupation}
        style={styles.field}
      />
      {textField(form.income, 'income', t('basket:checkout:fintara:income'))}
    </View>
  );
}

const styles = StyleSheet.create({
  body: {gap: DEFAULT_SIZE, padding: DEFAULT_SIZE, paddingTop: 0},
  rates: {flexDirection: 'row', flexWrap: 'wrap', margin: -SMALL_SIZE / 2},
  // Three to a row, whatever the width.
  rate: {width: '33.333%', padding: SMALL_SIZE / 2},
  field: {marginBottom: 0},
});
