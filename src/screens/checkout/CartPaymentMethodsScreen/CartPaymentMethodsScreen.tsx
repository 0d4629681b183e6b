import {useState} from 'react';
import {useSelector} from 'react-redux';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {useFeatureFlag} from '@/config/featureFlags';
import {CartItemSkeleton} from '@/features/cart/CartItemSkeleton/CartItemSkeleton';
import {createPaymentMethodData, createPayInStoreConsultant} from '@/features/cart/payment/paymentMethodData';
import {updateCartPaymentMethod} from '@/features/cart/payment/paymentMethods';
import {presentChoices} from '@/features/cart/model/presentCart';
import {CartCheckboxItem} from '@/features/checkout/CartCheckboxItem/CartCheckboxItem';
import {CheckoutHeading} from '@/features/checkout/CheckoutHeading';
import {CheckoutStep} from '@/features/checkout/CheckoutStep';
import {isPaymentMethodEnabled} from '@/features/checkout/paymentWarning';
import {SecureConnectionLabel} from '@/features/checkout/SecureConnectionLabel';
import {useNextStep} from '@/features/checkout/useNextStep';
import {t} from '@/i18n';
import type {CheckoutPaymentMethod} from '@/models/payments';
import {ScreenRoutes} from '@/navigation/routes';
import {updatePaymentType} from '@/state/cartSelection/actions';
import {getAuthInfoState, getCartInfoState, getCartSelection} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

import {CartPaymentMethod} from './CartPaymentMethod';
import {useOfferedMethods} from './useOfferedMethods';

/** True: the shop has recorded the method that is chosen at the end, too. */
async function recordChoice(): Promise<boolean> {
  const {selectedPaymentMethod: choice} = presentChoices();
  return (
    choice !== null &&
    (await updateCartPaymentMethod(choice)) &&
    presentChoices().selectedPaymentMethod === choice
  );
}

/** How the order is paid. */
export function CartPaymentMethodsScreen() {
  const dispatch = useAppDispatch();
  const hasBillingStep = useFeatureFlag().getFeatureFlagValue('billingScreen');
  const customer = useSelector(getAuthInfoState)?.customer;
  const customerType = useSelector(getCartInfoState).cart?.billing_address?.customer_type;
  const {selectedPaymentMethod: choice} = useSelector(getCartSelection);
  const {methods, hasFailed, reload} = useOfferedMethods();
  /** What the ticked method says about the data it needs; nothing for one that needs none. */
  const [isComplete, setIsComplete] = useState<boolean>();
  const openNext = useNextStep();

  const ticked = methods?.find(({code}) => code === choice?.payment_code);
  // With another invoice address, a method that was chosen before may be closed to this customer.
  const isOpen = methods !== null && (!ticked || isPaymentMethodEnabled(ticked, customerType));
  const isSalesConsultant = Boolean(customer?.sales_consultant_id);
  const tick = (method: CheckoutPaymentMethod) => {
    setIsComplete(undefined);
    // A consultant's client always pays at the store's desk.
    const payment = isSalesConsultant
      ? createPayInStoreConsultant(customer?.store_id ?? 0, false)
      : createPaymentMethodData(method);
    dispatch(updatePaymentType(payment));
  };

  return (
    <CheckoutStep
      title={t('basket:checkout:titlePaymentMethod')}
      testID="CartPaymentMethodsScreen"
      progress={hasBillingStep ? 0.75 : 0.66}
      canGoOn={isOpen && choice !== null && isComplete !== false}
      onNext={() => void openNext(ScreenRoutes.CartSummaryScreen, recordChoice)}
    >
      <CheckoutHeading>{t('basket:checkout:orderPaymentMethods')}</CheckoutHeading>
      <SecureConnectionLabel />
      {methods?.map(method => (
        <CartCheckboxItem
          key={method.code}
          name={method.title}
          paymentMethod={method}
          isChecked={method.code === choice?.payment_code}
          onCheckboxPress={() => tick(method)}
          checkedContent={
            <CartPaymentMethod
              method={method}
              isSalesConsultant={isSalesConsultant}
              onHandleValidData={setIsComplete}
            />
          }
        />
      ))}
      {!methods && (hasFailed ? <LoadFailure onRetry={() => void reload()} /> : <CartItemSkeleton />)}
    </CheckoutStep>
  );
}
