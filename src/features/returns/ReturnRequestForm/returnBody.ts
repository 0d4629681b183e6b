import type {Customer, CustomerAddress} from '@/models/customer';
import type {ReturnCase, ReturnEligibleItem, ReturnRequestBody} from '@/models/orders';

import {RETURN_ACTIONS, TO_CARD} from './returnOptions';

export interface ReturnValues {
  reason?: ReturnRequestBody['reason'];
  quantity: number;
  email: string;
  address?: CustomerAddress;
  /** Always the same. It isn't sent. */
  action: number;
  refund_method?: ReturnRequestBody['refund_type'];
  bank_account_owner: string;
  iban: string;
  bank_name: string;
}

export const emptyReturn: ReturnValues = {
  quantity: 1,
  email: '',
  action: RETURN_ACTIONS[0].value,
  bank_account_owner: '',
  iban: '',
  bank_name: '',
};

/** Whether the form asks for the account to which the money goes. */
export interface BankDetails {
  isVisible: boolean;
  isRequired: boolean;
}

/** How many pieces can still be returned. */
export const returnableQuantity = ({quantity, quantity_returned = 0}: ReturnEligibleItem) =>
  quantity - quantity_returned;

/** The request for a form without errors. */
export function returnBody(
  {reason, quantity, email, address, refund_method, ...bank}: ReturnValues,
  item: ReturnEligibleItem,
  {isVisible}: BankDetails,
  customer: Customer | undefined,
): ReturnRequestBody {
  const {first_name = '', last_name = '', street = '', telephone, region = '', city = ''} = address ?? {};
  // Typed bank details stay in the form when another way of refund is chosen.
  const account = isVisible && refund_method === TO_CARD ? bank : undefined;
  return {
    refund_type: refund_method!,
    email,
    reason: reason!,
    id: item.id,
    item_id: item.sku,
    qty: quantity,
    invoice_id: item.invoice_id,
    increment_id: item.order_id,
    name: `${first_name} ${last_name}`.trim(),
    street,
    telephone: telephone || customer?.telephone || '',
    region,
    city,
    ...(account?.iban && {iban: account.iban}),
    ...(account?.bank_account_owner && {bank_account_owner: account.bank_account_owner}),
    ...(account?.bank_name && {bank_name: account.bank_name}),
    ...(item.resealed_code && {invent_style_id: item.resealed_code}),
  };
}

/** Whether a listed request, known by its sku, is for this product. The sku of an open-box unit may end with its code. */
export const isReturnOf = ({item_id, invent_style_id}: ReturnRequestBody, sku: string) =>
  sku === item_id || sku === `${item_id}-${invent_style_id}`;

/** Whether the details of a listed request are those of this one. A seller's part of the order "2105" is "2105-12". */
export const isCaseOf = ({qty, increment_id}: ReturnRequestBody, {quantity, return_details}: ReturnCase) =>
  Number(quantity) === qty && increment_id.startsWith(return_details.order_id);
