import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {OneyEnum} from '@/constants/payments';
import {t} from '@/i18n';
import type {OneyPlan} from '@/models/payments';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {addDecimal} from '@/utils/labels';
import {displayLocalCurrencyName} from '@/utils/prices';

const badges: Record<string, typeof Icons.ThreeOney | undefined> = {
  [OneyEnum.three]: Icons.ThreeOney,
  [OneyEnum.four]: Icons.FourOney,
};

const amountText = (amount: number) => `${addDecimal(amount)} ${displayLocalCurrencyName(amount)}`;

function Plan({plan, isChosen, onPress}: {plan: OneyPlan; isChosen: boolean; onPress: () => void}) {
  const {colors, roles} = useTheme();
  const Badge = badges[plan.label];
  const {installments = [], credit_cost} = plan.loan_simulation ?? {};
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      label={installments.length === 0 ? plan.label : undefined}
      testID={`Oney/${plan.code}`}
      style={[styles.plan, {borderColor: isChosen ? roles.success : roles.divider}]}
      onPress={onPress}
    >
      <VMCheckbox checked={isChosen} size={21} color={colors.green} />
      <View style={styles.details}>
        {Badge && <Badge />}
        {installments.map(({installment_no, installment_value}, position) => (
          <View key={installment_no}>
            <View style={styles.line}>
              <Text variant="body">{`${t('basket:checkout:oney:rate')} ${installment_no}:`}</Text>
              <Text variant="label">{amountText(installment_value)}</Text>
            </View>
            {position === 0 && credit_cost !== undefined && (
              <Text variant="caption" tone="muted">
                {`${t('basket:checkout:oney:creditCostInfo').trim()} ${amountText(credit_cost)}`}
              </Text>
            )}
          </View>
        ))}
      </View>
    </Touchable>
  );
}

interface OneyPlansProps {
  plans: readonly OneyPlan[];
  chosen: OneyPlan | undefined;
  onChoose: (plan: OneyPlan) => void;
}

/** The plans for paying in three or four instalments. */
export const OneyPlans = ({plans, chosen, onChoose}: OneyPlansProps) => (
  <View style={styles.plans}>
    {plans.map(plan => (
      <Plan key={plan.code} plan={plan} isChosen={plan === chosen} onPress={() => onChoose(plan)} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  plans: {gap: SMALL_SIZE, padding: DEFAULT_SIZE, paddingTop: 0},
  plan: {flexDirection: 'row', gap: SMALL_SIZE, padding: SMALL_SIZE, borderWidth: 1, ...leafCorners},
  details: {flex: 1, gap: 6},
  line: {flexDirection: 'row', justifyContent: 'space-between', gap: SMALL_SIZE},
});
