import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {PaymentMethodsEnum} from '@/constants/payments';
import type {Cart} from '@/models/cart';
import type {OneyPlan} from '@/models/payments';
import {toBani} from '@/utils/prices';

import {setPaymentApi} from '../checkoutPosts';
import {createPaymentMethodData} from '../payment/paymentMethodData';
import {getPaymentMethods} from '../payment/paymentMethods';

/**
 * "Nothing to pay" and an instalment plan belong to the total that they were chosen for. If it has changed since, they are
 * replaced by the same ones for the present total. Resolves with false, after saying so, if that isn't possible.
 */
export async function renewPayment({payment_method, total}: Cart, isWanted: () => boolean): Promise<boolean> {
  const isFree = payment_method?.payment_code === PaymentMethodsEnum.noPaymentRequired;
  const {code, loan_simulation} = (payment_method?.form_data ?? {}) as Partial<OneyPlan>;
  const amount = isFree ? 0 : toBani(loan_simulation?.credit_amount);
  if (!payment_method || Number.isNaN(amount) || amount === toBani(total)) {
    return true;
  }
  const methods = await getPaymentMethods();
  const offered = methods?.find(method => method.code === payment_method.payment_code);
  const plan = (offered?.options?.installments as OneyPlan[] | undefined)?.find(one => one.code === code);
  const present = (isFree ? offered : plan) && createPaymentMethodData(payment_method, plan);
  const isRenewed = present !== undefined && isWanted() && (await setPaymentApi(present)) !== undefined;
  if (!isRenewed && isWanted()) {
    addMessage(
      methods
        ? 'Metoda de plata s-a modificat intre timp. Te rugam sa o verifici.'
        : 'Nu am putut verifica metoda de plata, asa ca nu am trimis comanda. Te rugam sa reincerci.',
    );
  }
  return isRenewed;
}
