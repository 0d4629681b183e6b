import {useSelector} from 'react-redux';

import {fetchPaymentMethods} from '@/features/checkout/payment/paymentMethods';
import {useRequest} from '@/features/requests/useRequest';
import {getCartSelection} from '@/state/selectors';

async function load() {
  const methods = await fetchPaymentMethods();
  if (!methods) {
    throw new Error('The payment methods could not be read');
  }
  return methods;
}

/** The cart's payment methods. Each step loads them again, because they depend on what the one before changed. */
export function useCartMethods() {
  const methods = useSelector(getCartSelection).allPaymentMethods;
  const {error, isLoading, isReloading, reload} = useRequest(['allPaymentMethods'], load);
  return {methods, hasFailed: !methods && error !== null && !isLoading && !isReloading, reload};
}
