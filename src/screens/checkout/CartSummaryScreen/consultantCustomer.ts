import type {ConsultantOrderCustomer} from '@/features/checkout/placeOrder/orderRequest';
import {isPhoneSalesAgent, isStaff} from '@/features/session/staff';
import type {Customer} from '@/models/customer';
import type {ConsultantModeCustomer} from '@/state/addresses/types';

/** The order's fields about consultant and client; undefined unless a staff member is signed in. */
export function consultantCustomer(
  signedIn: Customer | undefined,
  client: ConsultantModeCustomer | null | undefined,
): ConsultantOrderCustomer | undefined {
  if (!signedIn || !isStaff(signedIn)) {
    return undefined;
  }
  return {
    // Store consultants have a separate consultant id.
    sales_consultant_id: isPhoneSalesAgent(signedIn) ? signedIn.id : signedIn.sales_consultant_id!,
    email: client?.email,
    customer_account_telephone: client?.phone,
    customer_id: client?.isGuest ? null : client?.customerId,
  };
}
