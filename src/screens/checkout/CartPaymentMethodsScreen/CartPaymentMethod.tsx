import {paymentsCode} from '@/constants/payments';
import type {CheckoutPaymentMethod} from '@/models/payments';

import {FintaraMethod} from './FintaraMethod';
import {OneyPayment} from './OneyPayment';
import {PayInStoreConsultant} from './PayInStoreConsultant';
import {PayUMethod} from './PayUMethod';

export interface PaymentBodyProps {
  method: CheckoutPaymentMethod;
  /** Called with whether the method's required data is complete. Not called by methods without data. */
  onHandleValidData: (isComplete: boolean) => void;
}

/** The options of the selected payment method. */
export function CartPaymentMethod({
  method,
  onHandleValidData,
  isSalesConsultant = false,
}: PaymentBodyProps & {isSalesConsultant?: boolean}) {
  switch (method.code) {
    case paymentsCode.payu_cc: {
      const {card_tokens, enable_pbc} = method.options ?? {};
      // The key resets the selection when the cards or their instalments change.
      const cards = JSON.stringify([
        enable_pbc,
        Object.values(card_tokens ?? {}).map(({id, installments}) => [id, installments]),
      ]);
      return <PayUMethod key={cards} method={method} onHandleValidData={onHandleValidData} />;
    }
    case paymentsCode.fintara:
      return <FintaraMethod method={method} onHandleValidData={onHandleValidData} />;
    case paymentsCode.oney_facilypay:
      return <OneyPayment method={method} />;
    case paymentsCode.pay_in_store:
      return isSalesConsultant ? (
        <PayInStoreConsultant method={method} onHandleValidData={onHandleValidData} />
      ) : null;
    default:
      return null;
  }
}
