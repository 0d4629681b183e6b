import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {PaymentMethodsEnum} from '@/constants/payments';
import type {Cart} from '@/models/cart';
import type {OneyPlan} from '@/models/payments';
import {toBani} from '@/utils/prices';

import {setPaymentApi} from '../checkoutPosts';
import {selectedPlan} from '../payment/paymentChoice';
import {createOney} from '../payment/paymentMethodData';
import {getPaymentMethods} from '../payment/paymentMethods';

/** In bani; NaN for other methods. */
const financedBy = (plan: Partial<OneyPlan> | undefined) => toBani(plan?.loan_simulation?.credit_amount);

/**
 * "Nothing to pay" and an instalment plan belong to the total that they were chosen for. If it has changed since, the
 * plan is replaced by the same one for the present total. Resolves with false, after saying so, if the cart can't be paid
 * like that.
 */
export async function renewPayment({payment_method, total}: Cart, isWanted: () => boolean): Promise<boolean> {
  const isFree = payment_method?.payment_code === PaymentMethodsEnum.noPaymentRequired;
  const amount = isFree ? 0 : financedBy(payment_method?.form_data);
  const difference = toBani(total) - amount;
  if (!payment_method || !difference) {
    return true;
  }
  const methods = await getPaymentMethods();
  const offered = methods?.find(({code}) => code === payment_method.payment_code);
  const plans = (offered?.options?.installments ?? []) as OneyPlan[];
  // A plan may also finance more or less than the total.
  if (isFree ? offered : plans.some(plan => financedBy(plan) === amount)) {
    return isWanted();
  }
  const plan = offered && selectedPlan(offered, payment_method);
  const isRenewed = plan && isWanted() && (await setPaymentApi(createOney(plan))) !== undefined;
  if (!isRenewed && isWanted()) {
    addMessage(
      methods
        ? 'Metoda de plata s-a modificat intre timp. Te rugam sa o verifici.'
        : 'Nu am putut verifica metoda de plata, asa ca nu am trimis comanda. Te rugam sa reincerci.',
    );
  }
  return Boolean(isRenewed);
}
