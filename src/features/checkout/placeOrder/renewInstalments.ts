import {paymentsCode} from '@/constants/payments';
import type {Cart} from '@/models/cart';
import type {OneyPlan} from '@/models/payments';
import {toBani} from '@/utils/prices';

import {setPaymentApi} from '../checkoutPosts';
import {createOney} from '../payment/paymentMethodData';
import {fetchPaymentMethods} from '../payment/paymentMethods';

/**
 * Replaces the cart's instalment plan, if the total has changed since it was chosen, by the same one for the present
 * total. Resolves with false if there is none.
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
  const methods = await fetchPaymentMethods();
  const offered = methods?.find(method => method.code === paymentsCode.oney_facilypay)?.options?.installments;
  const plan = (offered as OneyPlan[] | undefined)?.find(one => one.code === code);
  return plan !== undefined && isWanted() && (await setPaymentApi(createOney(plan))) !== undefined;
}
