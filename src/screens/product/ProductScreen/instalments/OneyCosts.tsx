/*
 * Draws a bordered box with one block per instalment plan and a link to the conditions below them.
 * Each block pairs the badge with the number of instalments with three lines of text and amount.
 * The figures come straight from the plan's simulation, so unlike the rounded shares in the row
 * they include the cost of the credit.
 */
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {t} from '@/i18n';
import type {Num} from '@/models/common';
import type {OneyInstalmentOption} from '@/models/payments';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatPriceText} from '@/utils/prices';

import {CountBadge} from './CountBadge';

interface OneyCostsProps {
  /**
   * installments_no serves as the React key, so two plans must not share the same number.
   */
  plans: readonly OneyInstalmentOption[];
  /**
   * The link only reports the press; the parent owns the state of the sheet with the conditions.
   */
  onPressDetails: () => void;
}

/** The first payment, the credit's cost and the later instalments. */
export function OneyCosts({plans, onPressDetails}: OneyCostsProps) {
  const {roles} = useTheme();
  return (
    <View style={[styles.box, {borderColor: roles.success}]}>
      {plans.map(({installments_no, loan_simulation}, position) => {
        // Only the first two instalments are read: the second stands for all later ones, as in
        // 304.5, 300, 300. Without a simulation both are undefined and so are the amounts.
        const [first, following] = loan_simulation?.installments ?? [];
        // The first payment has its own line, so it is subtracted: 3 instalments leave 2. The
        // fallback of 1 gives 0 for a plan without a simulation.
        const installmentsNumber = (loan_simulation?.installments.length ?? 1) - 1;
        return (
          <View
            key={installments_no}
            style={[styles.plan, position > 0 && {borderTopWidth: 1, borderTopColor: roles.divider}]}
          >
            <CountBadge>{`${installments_no}x`}</CountBadge>
            <View style={styles.lines}>
              <Line
                isStrong
                text={t('product:funding:oney:firstInstallment')}
                amount={first?.installment_value}
              />
              <Line text={t('product:funding:oney:includeCost')} amount={loan_simulation?.credit_cost} />
              <Line
                isStrong
                text={t('product:funding:oney:nextInstallments', {installmentsNumber})}
                amount={following?.installment_value}
              />
            </View>
          </View>
        );
      })}
      <Touchable testID="Oney/Details" style={styles.link} onPress={onPressDetails}>
        <Text variant="label" tone="success" style={styles.linkText}>
          {t('product:funding:oney:moreDetails')}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The accessible View makes a screen reader announce text and amount together. The amount may be
 * undefined and is passed to formatPriceText as it is.
 */
function Line({text, amount, isStrong = false}: {text: string; amount?: Num; isStrong?: boolean}) {
  const variant = isStrong ? 'label' : 'body';
  return (
    <View accessible style={styles.line}>
      <Text variant={variant} style={styles.text}>
        {text}
      </Text>
      <Text variant={variant}>{formatPriceText(amount)}</Text>
    </View>
  );
}

/**
 * The flex on text lets a long label wrap while the amount keeps its place at the right edge.
 */
const styles = StyleSheet.create({
  box: {paddingHorizontal: DEFAULT_SIZE, borderWidth: 1, ...leafCorners},
  plan: {flexDirection: 'row', gap: SMALL_SIZE, paddingVertical: DEFAULT_SIZE},
  lines: {flex: 1, gap: 6},
  line: {flexDirection: 'row', justifyContent: 'space-between', gap: SMALL_SIZE},
  text: {flex: 1},
  link: {minHeight: 44, alignItems: 'center', justifyContent: 'center'},
  linkText: {textDecorationLine: 'underline'},
});
