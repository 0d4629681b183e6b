import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {OneyEnum} from '@/constants/payments';
import {createOney} from '@/features/cart/paymentMethodData';
import {t} from '@/i18n';
import type {CheckoutPaymentMethod, OneyPlan} from '@/models/payments';
import {updatePaymentType} from '@/state/cartSelection/actions';
import {useAppDispatch} from '@/state/storeHooks';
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

/** The plans for paying in three or four instalments. One of them is always chosen. */
export function OneyPayment({method}: {method: CheckoutPaymentMethod}) {
  const dispatch = useAppDispatch();
  const plans = (method.options?.installments ?? []) as OneyPlan[];
  const [position, setPosition] = useState(0);
  const plan = plans[position] ?? plans[0];

  useEffect(() => {
    dispatch(updatePaymentType(createOney(plan)));
  }, [dispatch, plan]);

  return (
    <View style={styles.plans}>
      {plans.map((offered, index) => (
        <Plan
          key={offered.code}
          plan={offered}
          isChosen={offered === plan}
          onPress={() => setPosition(index)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  plans: {gap: SMALL_SIZE, padding: DEFAULT_SIZE, paddingTop: 0},
  plan: {flexDirection: 'row', gap: SMALL_SIZE, padding: SMALL_SIZE, borderWidth: 1, ...leafCorners},
  details: {flex: 1, gap: 6},
  line: {flexDirection: 'row', justifyContent: 'space-between', gap: SMALL_SIZE},
});
