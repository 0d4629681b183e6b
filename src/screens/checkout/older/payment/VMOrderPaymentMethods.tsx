import {StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {PaymentMethodsEnum, paymentsCode} from '@/constants/payments';
import {CartItemSkeleton} from '@/features/cart/CartItemSkeleton/CartItemSkeleton';
import {CartCheckboxItem} from '@/features/checkout/CartCheckboxItem/CartCheckboxItem';
import {selectedPlan} from '@/features/checkout/payment/paymentChoice';
import {createOney} from '@/features/checkout/payment/paymentMethodData';
import {OneyPlans} from '@/features/credit/OneyPlans';
import {t} from '@/i18n';
import type {CheckoutPaymentMethod, OneyPlan} from '@/models/payments';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {CardMethod} from './CardMethod';
import {MethodNote} from './MethodNote';
import {freshPayment} from './olderPayment';
import type {OlderPayment} from './usePayment';
import {VMFintaraOption} from '../credit/VMFintaraOption';

/** The payment methods, one of which is always selected. */
export function VMOrderPaymentMethods({choice}: {choice: OlderPayment}) {
  const {methods, hasFailed, reload, payment, choose} = choice;
  if (!methods) {
    return hasFailed ? <LoadFailure onRetry={() => void reload()} /> : <CartItemSkeleton />;
  }
  return (
    <View role="radiogroup" style={styles.methods}>
      {methods.map(method => (
        <CartCheckboxItem
          key={method.code}
          name={
            method.code === PaymentMethodsEnum.noPaymentRequired
              ? t('basket:checkout:noPaymentRequiredTitle')
              : method.title
          }
          paymentMethod={method}
          isChecked={method.code === payment?.payment_code}
          onCheckboxPress={() => choose(freshPayment(method), method.code !== paymentsCode.fintara)}
          note={<MethodNote method={method} isChecked={method.code === payment?.payment_code} />}
          checkedContent={<MethodBody method={method} choice={choice} />}
        />
      ))}
    </View>
  );
}

/** The options of the selected method. */
function MethodBody({method, choice}: {method: CheckoutPaymentMethod; choice: OlderPayment}) {
  const {payment = freshPayment(method), choose} = choice;
  switch (method.code) {
    case paymentsCode.payu_cc:
      return (
        <CardMethod
          // Reset when the list of cards changes: the chosen one may be gone.
          key={Object.keys(method.options?.card_tokens ?? {}).join()}
          method={method}
          payment={payment}
          isRecorded={choice.isRecorded}
          onChange={choose}
        />
      );
    case paymentsCode.oney_facilypay:
      return (
        <OneyPlans
          plans={(method.options?.installments ?? []) as OneyPlan[]}
          chosen={selectedPlan(method, payment)}
          onChoose={plan => choose(createOney(plan))}
        />
      );
    case paymentsCode.fintara:
      return (
        <VMFintaraOption
          paymentMethod={method}
          currentFintara={payment}
          onChange={application => choose(application ?? payment, application !== undefined)}
        />
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({methods: {gap: DEFAULT_SIZE}});
