import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {paymentsCode} from '@/constants/payments';
import type {Cart} from '@/models/cart';
import type {OneyPlan} from '@/models/payments';
import {toBani} from '@/utils/prices';

import {setPaymentApi} from '../checkoutPosts';
import {createOney} from '../payment/paymentMethodData';
import {getPaymentMethods} from '../payment/paymentMethods';

/**
 * Replaces the cart's instalment plan, if the total has changed since it was chosen, by the same one for the present
 * total. Resolves with false, after saying so, if that isn't possible.
 */
export async function renewInstalments(
  {payment_method, total}: Cart,
  isWanted: () => boolean,
): Promise<boolean> {
  const {code, loan_simulation} = (payment_method?.form_data ?? {}) as Partial<OneyPlan>;
  const amount = toBani(loan_simulation?.credit_amount);
  if (payment_method?.payment_code !== paymentsCode.oney_facilypay || !amount || amount === toBani(total)) {
    return true;
  }
  const methods = await getPaymentMethods();
  const offered = methods?.find(method => method.code === paymentsCode.oney_facilypay)?.options?.installments;
  const plan = (offered as OneyPlan[] | undefined)?.find(one => one.code === code);
  const isRenewed = plan !== undefined && isWanted() && (await setPaymentApi(createOney(plan))) !== undefined;
  if (!isRenewed && isWanted()) {
    addMessage(
      methods
        ? 'Metoda de plata s-a modificat intre timp. Te rugam sa o verifici.'
        : 'Nu am putut verifica metoda de plata, asa ca nu am trimis comanda. Te rugam sa reincerci.',
    );
  }
  return isRenewed;
}
