import {paymentsCode} from '@/constants/payments';
import {FintaraMethod} from '@/features/payment/credit/FintaraMethod';
import type {CheckoutPaymentMethod} from '@/models/payments';

import {OneyPayment} from './OneyPayment';
import {PayInStoreConsultant} from './PayInStoreConsultant';
import {PayUMethod} from './PayUMethod';

export interface PaymentBodyProps {
  method: CheckoutPaymentMethod;
  /** Says whether all is there that the method needs. Whoever needs nothing never calls it. */
  onHandleValidData: (isComplete: boolean) => void;
}

/** What there is to choose under the ticked method. */
export function CartPaymentMethod({
  method,
  onHandleValidData,
  isSalesConsultant = false,
}: PaymentBodyProps & {isSalesConsultant?: boolean}) {
  switch (method.code) {
    case paymentsCode.payu_cc: {
      const {card_tokens, enable_pbc} = method.options ?? {};
      // With other cards the choice begins anew: the chosen one may be gone.
      const cards = `${enable_pbc} ${Object.values(card_tokens ?? {}).map(({id}) => id)}`;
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
