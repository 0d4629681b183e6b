import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {MonthlyRate} from '@/features/credit/application/MonthlyRate';
import {t} from '@/i18n';
import type {FintaraInstalmentOption} from '@/models/payments';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

/** The monthly instalment of each term, three per row. */
export function FintaraRates({rates}: {rates: readonly FintaraInstalmentOption[]}) {
  const {roles} = useTheme();
  const {width: windowWidth} = useWindowDimensions();
  const width = (windowWidth - 2 * DEFAULT_SIZE - 2 * SMALL_SIZE) / 3;
  return (
    <View style={styles.rates}>
      {rates.map(rate => (
        <View
          key={`${rate.installment_no}-${rate.is_promo}`}
          accessible
          style={[styles.rate, {width, backgroundColor: roles.surface, borderColor: roles.divider}]}
        >
          <MonthlyRate rate={rate} promoLabel={t('product:funding:fintara:promo').toUpperCase()} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rates: {flexDirection: 'row', flexWrap: 'wrap', gap: SMALL_SIZE},
  rate: {alignItems: 'center', overflow: 'hidden', borderWidth: 1, ...leafCorners},
});
