import {useEffect, useEffectEvent, useState} from 'react';
import {useSelector} from 'react-redux';

import {
  createPaymentMethodData,
  createPayInStoreConsultant,
} from '@/features/checkout/payment/paymentMethodData';
import {isConsultant} from '@/features/session/staff';
import type {CheckoutPaymentMethod} from '@/models/payments';
import {updatePaymentType} from '@/state/cartSelection/actions';
import {getAuthInfoState, getCartSelection} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

/** The selected method. For clients of a store consultant it is always payment at the store's desk. */
export function usePaymentChoice() {
  const dispatch = useAppDispatch();
  const customer = useSelector(getAuthInfoState)?.customer;
  const {selectedPaymentMethod: choice} = useSelector(getCartSelection);
  /** Whether the method's required data is complete; undefined for methods without data. */
  const [hasAllData, setHasAllData] = useState<boolean>();

  const isSalesConsultant = isConsultant(customer);
  const atDesk = isSalesConsultant ? createPayInStoreConsultant(customer?.store_id ?? 0, false) : undefined;
  const chosenCode = choice && (atDesk ?? choice).payment_code;

  const isElsewhere = choice !== null && choice.payment_code !== chosenCode;
  const chooseDesk = useEffectEvent(() => atDesk && dispatch(updatePaymentType(atDesk)));
  useEffect(() => {
    if (isElsewhere) {
      chooseDesk();
    }
  }, [isElsewhere]);

  return {
    isSalesConsultant,
    chosenCode,
    isComplete: choice !== null && hasAllData !== false,
    setHasAllData,
    tick: (method: CheckoutPaymentMethod) => {
      // Consultants' clients: a selected desk is kept, because it may be that of another store.
      if (!atDesk || !choice) {
        setHasAllData(undefined);
        dispatch(updatePaymentType(atDesk ?? createPaymentMethodData(method)));
      }
    },
  };
}
