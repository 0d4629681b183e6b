import {useState} from 'react';
import {useSelector} from 'react-redux';

import type {PaymentMethodData} from '@/models/payments';
import {getCartInfoState} from '@/state/selectors';

import {updateCartPaymentMethod} from './paymentMethods';
import {getVendorIdsFromCart} from './vendorGroups';

/** Posts the chosen payment method and knows whether the checkout may go on. */
export function usePaymentPost() {
  const sellers = getVendorIdsFromCart(useSelector(getCartInfoState)).join();
  const [loadingPayment, setLoadingPayment] = useState(false);
  const [outcome, setOutcome] = useState<{isRecorded: boolean; sellers: string}>();

  return {
    loadingPayment,
    /** Undefined until the shop has answered, and again once the cart holds goods of other sellers. */
    canNavigateNextScreen: outcome?.sellers === sellers ? outcome.isRecorded : undefined,
    updateCartPaymentMethod: async (payment: PaymentMethodData) => {
      setOutcome(undefined);
      setLoadingPayment(true);
      const isRecorded = await updateCartPaymentMethod(payment);
      setLoadingPayment(false);
      setOutcome({isRecorded, sellers});
      return isRecorded;
    },
  };
}
