import type {ConsultantOrderCustomer} from '@/features/cart/order/sendOrder';
import {isPhoneSalesAgent, isStaff} from '@/features/session/staff';
import type {Customer} from '@/models/customer';
import type {ConsultantModeCustomer} from '@/state/addresses/types';

/** Who orders through whom, when somebody of the shop's own people is signed in; nothing for all other customers. */
export function consultantCustomer(
  signedIn: Customer | undefined,
  client: ConsultantModeCustomer | null | undefined,
): ConsultantOrderCustomer | undefined {
  if (!signedIn || !isStaff(signedIn)) {
    return undefined;
  }
  return {
    // A store consultant signs with a number of their own.
    sales_consultant_id: isPhoneSalesAgent(signedIn) ? signedIn.id : signedIn.sales_consultant_id!,
    email: client?.email,
    customer_account_telephone: client?.phone,
    customer_id: client?.isGuest ? null : client?.customerId,
  };
}
