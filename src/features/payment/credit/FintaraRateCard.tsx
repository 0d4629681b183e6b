import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {t} from '@/i18n';
import type {FintaraInstalmentOption} from '@/models/payments';
import {leafCorners} from '@/theme/leafCorners';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {displayLocalCurrencyName} from '@/utils/prices';

interface FintaraRateCardProps {
  item: FintaraInstalmentOption;
  isSelected: boolean;
  promoLabel: string;
  onPress: () => void;
}

/** What a credit costs a month, for one number of rates. */
export function FintaraRateCard({item, isSelected, promoLabel, onPress}: FintaraRateCardProps) {
  const {colors, roles} = useTheme();
  const {installment_no, installment_value, is_promo} = item;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      testID={`Fintara/Rate/${installment_no}`}
      style={[styles.card, {borderColor: isSelected ? colors.primaryColor : roles.divider}]}
      onPress={onPress}
    >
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
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {flexGrow: 1, alignItems: 'center', overflow: 'hidden', borderWidth: 1, ...leafCorners},
  badgeRoom: {width: '100%', height: 20, alignItems: 'flex-end'},
  badge: {paddingVertical: 2, paddingHorizontal: 6, borderBottomLeftRadius: 6},
  value: {textAlign: 'center'},
  term: {width: '100%', alignItems: 'center', marginTop: SMALL_SIZE, paddingVertical: 5},
});
