import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import {COMPANY_CUSTOMER_TYPE} from '@/constants/constants';
import {isVirtualCart} from '@/features/cart/model/cartContents';
import {currentCart} from '@/features/cart/model/currentCart';
import {confirmBilling, presetBillingAddress} from '@/features/checkout/billing/billingAddress';
import {CartBillingAddress} from '@/features/checkout/billing/CartBillingAddress';
import {CheckoutHeading} from '@/features/checkout/CheckoutHeading';
import {CheckoutStep} from '@/features/checkout/CheckoutStep';
import {SecureConnectionLabel} from '@/features/checkout/SecureConnectionLabel';
import {useNextStep} from '@/features/checkout/useNextStep';
import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';
import {ScreenRoutes} from '@/navigation/routes';
import {getCartSelection, getKnownAddresses} from '@/state/selectors';

const namesReceiver = (address: CustomerAddress | null) =>
  Boolean(
    address?.customer_type === COMPANY_CUSTOMER_TYPE ? address.company_fiscal_code : address?.first_name,
  );

/** The checkout step for the billing address. */
export function CartBillingScreen() {
  const {address} = useSelector(getCartSelection).billingMethod;
  const openNext = useNextStep();

  // The saved addresses may load after this step has opened. Other carts have been through the delivery step.
  const savedAddresses = useSelector(getKnownAddresses);
  useEffect(() => {
    if (savedAddresses?.length && isVirtualCart(currentCart())) {
      presetBillingAddress();
    }
  }, [savedAddresses]);

  return (
    <CheckoutStep
      title={t('basket:checkout:titleBillingStep')}
      testID="CartBillingScreen"
      progress={0.5}
      canGoOn={namesReceiver(address)}
      onNext={() => void openNext(ScreenRoutes.CartPaymentMethodsScreen, confirmBilling)}
    >
      <CheckoutHeading>{t('basket:checkout:titleBillingStep')}</CheckoutHeading>
      <SecureConnectionLabel />
      <CartBillingAddress />
    </CheckoutStep>
  );
}
