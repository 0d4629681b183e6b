import {useSelector} from 'react-redux';

import {paymentsCode} from '@/constants/payments';
import {isPhoneSalesAgent} from '@/features/session/staff';
import {getAuthInfoState, getCartInfoState, getCartSelection} from '@/state/selectors';

/**
 * The payment methods for the card gateway's form; undefined when the order is sent without that form. They don't
 * travel as route parameters, because they contain the shopper's saved cards.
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
