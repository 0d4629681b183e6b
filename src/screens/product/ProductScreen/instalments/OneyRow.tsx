/*
 * Shows the card that stands for the instalment plans on the product page. Each plan appears as a
 * badge with its number of instalments and an equal share of the credit amount. The whole card is
 * one button, and pressing it leaves the opening of the sheet to the parent.
 */
import {StyleSheet, View} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import type {OneyInstalmentOption} from '@/models/payments';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatPriceText, toBani} from '@/utils/prices';

import {CountBadge} from './CountBadge';

/** Rounded: the sheet shows the exact instalments. */
const shareOf = ({loan_simulation, installments_no}: OneyInstalmentOption) =>
  Math.round(toBani(loan_simulation?.credit_amount) / installments_no) / 100;

/**
 * The shares leave out the credit cost and are rounded in bani: 900 in 3 parts is 90000 / 3 =
 * 30000, shown as 300. For 1000 it is 33333.33, rounded to 33333 and shown as 333.33, so three
 * shares make 999.99. Don't add them up to get a total.
 */
export function OneyRow({plans, onPress}: {plans: readonly OneyInstalmentOption[]; onPress: () => void}) {
  const {colors, roles} = useTheme();
  // The plans inside aren't pressable on their own, so the press doesn't tell which one was meant.
  return (
    <Touchable
      testID="Product/Oney"
      style={[styles.card, sharedStyles.cardShadow, {backgroundColor: roles.surface}]}
      onPress={onPress}
    >
      <View style={styles.title}>
        <VMIcon name={iconsNames.fundingOney} customStyles={styles.logo} />
        <Text variant="body" style={styles.text}>
          {t('product:funding:paymentMethods:oney_facilypay')}
        </Text>
        <VMIconFont name="arrow-down" size={20} color={colors.callToAction} />
      </View>
      <View style={styles.plans}>
        {plans.map(plan => (
          <View key={plan.installments_no} style={styles.plan}>
            <CountBadge>{`${plan.installments_no}x`}</CountBadge>
            <Text variant="label">{formatPriceText(shareOf(plan))}</Text>
          </View>
        ))}
      </View>
    </Touchable>
  );
}

/**
 * With many plans the row wraps, and columnGap and rowGap keep the lines closer together than the
 * plans if DEFAULT_SIZE is the larger size.
 */
const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE, ...leafCorners},
  title: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  logo: {width: 50, height: 27},
  text: {flex: 1},
  plans: {flexDirection: 'row', flexWrap: 'wrap', columnGap: DEFAULT_SIZE, rowGap: SMALL_SIZE},
  plan: {flexDirection: 'row', alignItems: 'center', gap: 6},
});
