import {useSelector} from 'react-redux';

import {CreditApplication} from '@/features/credit/application/CreditApplication';
import {creditRates} from '@/features/credit/application/creditRules';
import type {CheckoutPaymentMethod} from '@/models/payments';
import {updatePaymentType} from '@/state/cartSelection/actions';
import {getCartInfoState, getCartSelection, getConsultantModeCustomer} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {Text} from '@/theme/Text';

interface FintaraMethodProps {
  method: CheckoutPaymentMethod;
  onHandleValidData: (isComplete: boolean) => void;
}

/** Pays on credit. The order can go on once the application is complete. */
export function FintaraMethod({method, onHandleValidData}: FintaraMethodProps) {
  const dispatch = useAppDispatch();
  const {cart} = useSelector(getCartInfoState);
  const {selectedPaymentMethod} = useSelector(getCartSelection);
  // An agent's cart can still have the previous client's application.
  const isForClient = Boolean(useSelector(getConsultantModeCustomer));
  const rates = creditRates(method);
  return (
    <CreditApplication
      method={method}
      earlier={isForClient ? selectedPaymentMethod : cart?.payment_method}
      firstRate={rates.find(({is_promo}) => is_promo) ?? rates[0]}
      promoLabel="PROMO"
      onChange={application => {
        onHandleValidData(application !== undefined);
        if (application) {
          dispatch(updatePaymentType(application));
        }
      }}
    >
      <Text variant="body">Dupa plasarea comenzii vei fi contactat de un reprezentant Fintara</Text>
    </CreditApplication>
  );
}
