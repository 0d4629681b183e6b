import {StyleSheet, View} from 'react-native';

import {t} from '@/i18n';
import type {FintaraInstalmentOption} from '@/models/payments';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {displayLocalCurrencyName} from '@/utils/prices';

interface MonthlyRateProps {
  rate: FintaraInstalmentOption;
  isSelected?: boolean;
  /** Marks a rate of a promotion. */
  promoLabel: string;
}

/** The texts of an instalment plan: monthly amount and duration. */
export function MonthlyRate({
  rate: {installment_no, installment_value, is_promo},
  isSelected = false,
  promoLabel,
}: MonthlyRateProps) {
  const {colors, roles} = useTheme();
  return (
    <>
      <View style={styles.badgeRoom}>
        {is_promo && (
          <View style={[styles.badge, {backgroundColor: colors.green_1}]}>
            <Text variant="captionLabel" style={{color: colors.white}}>
              {promoLabel}
            </Text>
          </View>
        )}
      </View>
      <Text variant="label" style={styles.value}>
        {`${installment_value} ${displayLocalCurrencyName(installment_value)}`}
      </Text>
      <Text variant="caption">{t('basket:checkout:fintara:perMonth')}</Text>
      <View style={[styles.term, {backgroundColor: isSelected ? colors.primaryColor : roles.pressed}]}>
        <Text variant="captionLabel" style={isSelected && {color: colors.white}}>
          {`${installment_no} ${t('basket:checkout:fintara:installments')}`}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  badgeRoom: {width: '100%', height: 20, alignItems: 'flex-end'},
  badge: {paddingVertical: 2, paddingHorizontal: 6, borderBottomLeftRadius: 6},
  value: {textAlign: 'center'},
  term: {width: '100%', alignItems: 'center', marginTop: SMALL_SIZE, paddingVertical: 5},
});
