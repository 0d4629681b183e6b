/*
 * Lays out the instalment options as wrapping cards, each with a monthly amount, the number of
 * instalments and, for a promotion, a badge in the corner. It keeps no state: the cards come in
 * the order of the rates, and their width follows from the window's.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {t} from '@/i18n';
import type {FintaraInstalmentOption} from '@/models/payments';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {displayLocalCurrencyName} from '@/utils/prices';

/** What each term costs a month, three to a row. */
export function FintaraRates({rates}: {rates: readonly FintaraInstalmentOption[]}) {
  const {colors, roles} = useTheme();
  const {width: windowWidth} = useWindowDimensions();
  // Takes off a DEFAULT_SIZE margin at both sides and the two gaps between three cards. If the
  // sizes were 16 and 8, a window of 400 would give (400 - 32 - 16) / 3, about 117. The margins
  // aren't set here, so a narrower parent would wrap the third card.
  const width = (windowWidth - 2 * DEFAULT_SIZE - 2 * SMALL_SIZE) / 3;
  // The key includes is_promo because the same number of instalments can be offered with and
  // without the promotion.
  return (
    <View style={styles.rates}>
      {rates.map(({installment_no, installment_value, is_promo}) => (
        <View
          key={`${installment_no}-${is_promo}`}
          accessible
          style={[styles.rate, {width, backgroundColor: roles.surface, borderColor: roles.divider}]}
        >
          <View style={styles.badgeRoom}>
            {is_promo && (
              <View style={[styles.badge, {backgroundColor: colors.green_1}]}>
                <Text variant="captionLabel" style={{color: colors.white}}>
                  {t('product:funding:fintara:promo').toUpperCase()}
                </Text>
              </View>
            )}
          </View>
          <Text variant="label" style={styles.value}>
            {installment_value} {displayLocalCurrencyName(installment_value)}
          </Text>
          <Text variant="caption">{t('basket:checkout:fintara:perMonth')}</Text>
          <View style={[styles.term, {backgroundColor: roles.pressed}]}>
            <Text variant="captionLabel">
              {installment_no} {t('basket:checkout:fintara:installments')}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * badgeRoom keeps its height of 20 without a badge too, so that the amounts in a row stay level.
 */
const styles = StyleSheet.create({
  rates: {flexDirection: 'row', flexWrap: 'wrap', gap: SMALL_SIZE},
  rate: {alignItems: 'center', overflow: 'hidden', borderWidth: 1, ...leafCorners},
  badgeRoom: {width: '100%', height: 20, alignItems: 'flex-end'},
  badge: {paddingVertical: 2, paddingHorizontal: 6, borderBottomLeftRadius: 6},
  value: {textAlign: 'center'},
  term: {width: '100%', alignItems: 'center', marginTop: SMALL_SIZE, paddingVertical: 5},
});
