import {useSelector} from 'react-redux';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {useFeatureFlag} from '@/config/featureFlags';
import {CartItemSkeleton} from '@/features/cart/CartItemSkeleton/CartItemSkeleton';
import {currentChoices} from '@/features/cart/model/currentCart';
import {CartCheckboxItem} from '@/features/checkout/CartCheckboxItem/CartCheckboxItem';
import {CheckoutHeading} from '@/features/checkout/CheckoutHeading';
import {CheckoutStep} from '@/features/checkout/CheckoutStep';
import {updateCartPaymentMethod} from '@/features/checkout/payment/paymentMethods';
import {isPaymentMethodEnabled} from '@/features/checkout/payment/paymentWarning';
import {SecureConnectionLabel} from '@/features/checkout/SecureConnectionLabel';
import {useNextStep} from '@/features/checkout/useNextStep';
import {t} from '@/i18n';
import {ScreenRoutes} from '@/navigation/routes';
import {getCartInfoState} from '@/state/selectors';

import {CartPaymentMethod} from './CartPaymentMethod';
import {useOfferedMethods} from './useOfferedMethods';
import {usePaymentChoice} from './usePaymentChoice';

/** Resolves with whether the finally selected method has been saved. */
async function recordChoice(): Promise<boolean> {
  const {selectedPaymentMethod: choice} = currentChoices();
  return (
    choice !== null &&
    (await updateCartPaymentMethod(choice)) &&
    currentChoices().selectedPaymentMethod === choice
  );
}

/** The checkout step for the payment method. */
export function CartPaymentMethodsScreen() {
  const hasBillingStep = useFeatureFlag().getFeatureFlagValue('billingScreen');
  const customerType = useSelector(getCartInfoState).cart?.billing_address?.customer_type;
  const {methods, hasFailed, reload} = useOfferedMethods();
  const {isSalesConsultant, chosenCode, isComplete, setHasAllData, tick} = usePaymentChoice();
  const openNext = useNextStep();

  const chosen = methods?.find(({code}) => code === chosenCode);
  // The selected method may not be available for the current billing address.
  const isOpen = methods !== null && (!chosen || isPaymentMethodEnabled(chosen, customerType));

  return (
    <CheckoutStep
      title={t('basket:checkout:titlePaymentMethod')}
      testID="CartPaymentMethodsScreen"
      progress={hasBillingStep ? 0.75 : 0.66}
      canGoOn={isOpen && isComplete}
      onNext={() => void openNext(ScreenRoutes.CartSummaryScreen, recordChoice)}
    >
      <CheckoutHeading>{t('basket:checkout:orderPaymentMethods')}</CheckoutHeading>
      <SecureConnectionLabel />
      {methods?.map(method => (
        <CartCheckboxItem
          key={method.code}
          name={method.title}
          paymentMethod={method}
          isChecked={method.code === chosenCode}
          onCheckboxPress={() => tick(method)}
          checkedContent={
            <CartPaymentMethod
              method={method}
              isSalesConsultant={isSalesConsultant}
              onHandleValidData={setHasAllData}
            />
          }
        />
      ))}
      {!methods && (hasFailed ? <LoadFailure onRetry={() => void reload()} /> : <CartItemSkeleton />)}
    </CheckoutStep>
  );
}
