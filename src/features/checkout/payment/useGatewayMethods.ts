import {useSelector} from 'react-redux';

import {paymentsCode} from '@/constants/payments';
import {isPhoneSalesAgent} from '@/features/session/staff';
import {getAuthInfoState, getCartInfoState, getCartSelection} from '@/state/selectors';

/**
 * What the card gateway's form starts from when the cart is paid in it; nothing when the order is sent without the
 * form. It stays out of the route's parameters, because it names the shopper's saved cards.
 */
export function useGatewayMethods(): object | undefined {
  const {filteredPaymentMethods, selectedPaymentMethod} = useSelector(getCartSelection);
  const inCart = useSelector(getCartInfoState).cart?.payment_method?.payment_code;
  const isPhoneSales = isPhoneSalesAgent(useSelector(getAuthInfoState)?.customer);
  const isChosen = [selectedPaymentMethod?.payment_code, inCart].every(
    code => code === paymentsCode.adyen_cc,
  );
  return isChosen && !isPhoneSales
    ? filteredPaymentMethods?.find(({code}) => code === paymentsCode.adyen_cc)?.options?.payment_methods
    : undefined;
}
