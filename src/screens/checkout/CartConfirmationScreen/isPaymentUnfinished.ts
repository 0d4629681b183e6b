import {paymentsCode} from '@/constants/payments';
import type {PlacedOrder} from '@/models/payments';

const UNFINISHED = ['Cancelled', 'Error', 'Refused'];

/** Whether the card gateway has reported that an order isn't paid. False for other payment methods. */
export const isPaymentUnfinished = (
  order: PlacedOrder | undefined,
  resultCode: string | null | undefined,
): boolean =>
  order?.payment_method.payment_code === paymentsCode.adyen_cc && UNFINISHED.includes(resultCode ?? '');
