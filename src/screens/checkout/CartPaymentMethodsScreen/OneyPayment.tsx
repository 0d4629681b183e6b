import {useEffect, useState} from 'react';

import {createOney} from '@/features/checkout/payment/paymentMethodData';
import {OneyPlans} from '@/features/credit/OneyPlans';
import type {CheckoutPaymentMethod, OneyPlan} from '@/models/payments';
import {updatePaymentType} from '@/state/cartSelection/actions';
import {useAppDispatch} from '@/state/storeHooks';

/** The instalment plans. One is always selected. */
export function OneyPayment({method}: {method: CheckoutPaymentMethod}) {
  const dispatch = useAppDispatch();
  const plans = (method.options?.installments ?? []) as OneyPlan[];
  const [position, setPosition] = useState(0);
  const plan = plans[position] ?? plans[0];

  useEffect(() => {
    dispatch(updatePaymentType(createOney(plan)));
  }, [dispatch, plan]);

  return <OneyPlans plans={plans} chosen={plan} onChoose={chosen => setPosition(plans.indexOf(chosen))} />;
}
