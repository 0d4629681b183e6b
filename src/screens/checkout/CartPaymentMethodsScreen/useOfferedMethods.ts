import {useSelector} from 'react-redux';

import {currentChoices} from '@/features/cart/model/currentCart';
import {getPaymentMethods} from '@/features/checkout/payment/paymentMethods';
import {useRequest} from '@/features/requests/useRequest';
import {getCartSelection} from '@/state/selectors';

async function load() {
  await getPaymentMethods();
  const {filteredPaymentMethods} = currentChoices();
  if (!filteredPaymentMethods) {
    throw new Error('The payment methods could not be read');
  }
  return filteredPaymentMethods;
}

/** The payment methods for the selected delivery. Usually the previous step has already loaded them. */
export function useOfferedMethods() {
  const methods = useSelector(getCartSelection).filteredPaymentMethods;
  const {error, isLoading, isReloading, reload} = useRequest(['cartPaymentMethods'], load, {
    isEnabled: methods === null,
  });
  return {methods, hasFailed: !methods && error !== null && !isLoading && !isReloading, reload};
}
