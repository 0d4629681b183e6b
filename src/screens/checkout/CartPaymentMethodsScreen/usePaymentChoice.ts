import {useEffect, useEffectEvent, useState} from 'react';
import {useSelector} from 'react-redux';

import {createPaymentMethodData, createPayInStoreConsultant} from '@/features/cart/payment/paymentMethodData';
import type {CheckoutPaymentMethod} from '@/models/payments';
import {updatePaymentType} from '@/state/cartSelection/actions';
import {getAuthInfoState, getCartSelection} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

/** The ticked method. A store consultant's client always pays at the store's desk, whatever the cart or a tick says. */
export function usePaymentChoice() {
  const dispatch = useAppDispatch();
  const customer = useSelector(getAuthInfoState)?.customer;
  const {selectedPaymentMethod: choice} = useSelector(getCartSelection);
  /** What the ticked method says about the data it needs; nothing for one that needs none. */
  const [hasAllData, setHasAllData] = useState<boolean>();

  const isSalesConsultant = Boolean(customer?.sales_consultant_id);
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
      // A desk that is chosen already may be that of another store.
      if (!atDesk || !choice) {
        setHasAllData(undefined);
        dispatch(updatePaymentType(atDesk ?? createPaymentMethodData(method)));
      }
    },
  };
}
