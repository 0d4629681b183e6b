import {useState} from 'react';

import {useOnReturn} from '@/components/Screen/useOnReturn';
import {CheckoutHeading} from '@/features/checkout/CheckoutHeading';
import {CheckoutStep} from '@/features/checkout/CheckoutStep';
import {updateCartPaymentMethod} from '@/features/checkout/payment/paymentMethods';
import {useNextStep} from '@/features/checkout/useNextStep';
import {t} from '@/i18n';
import {ScreenRoutes} from '@/navigation/routes';

import {usePayment} from './payment/usePayment';
import {VMOrderPaymentMethods} from './payment/VMOrderPaymentMethods';
import {useStillChosen} from './useStillChosen';

/** The payment step of the older checkout. */
export function CheckoutStep4() {
  const choice = usePayment();
  const isStillChosen = useStillChosen(choice.choice);
  const openNext = useNextStep();
  const [visit, setVisit] = useState(0);
  // The payment method may have been changed in the review step, or the total, on which the instalments depend.
  useOnReturn(() => {
    choice.forget();
    void choice.reload();
    setVisit(visit + 1);
  });

  const {payment, isComplete} = choice;
  return (
    <CheckoutStep
      title={t('basket:checkout:titlePaymentMethod')}
      testID="CheckoutStep4"
      progress={0.6}
      canGoOn={isComplete}
      onNext={() =>
        payment &&
        void openNext(ScreenRoutes.CheckoutStep5, () => isStillChosen(updateCartPaymentMethod(payment)))
      }
    >
      <CheckoutHeading>{t('basket:checkout:orderPaymentMethods')}</CheckoutHeading>
      <VMOrderPaymentMethods key={visit} choice={choice} />
    </CheckoutStep>
  );
}
