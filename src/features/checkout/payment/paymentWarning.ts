import type {CheckoutPaymentMethod} from '@/models/payments';

type CustomerType = 1 | 2 | null | undefined;

/** Why a payment method isn't available to customers of this type. */
export const getPaymentMethodWarningByCustomerType = (
  {options}: CheckoutPaymentMethod,
  customerType: CustomerType,
): string | undefined => (customerType ? options?.warning?.[customerType] : undefined) || undefined;

/** The warning disables cash on delivery; for other methods it is only a note. */
export const isPaymentMethodEnabled = (method: CheckoutPaymentMethod, customerType: CustomerType): boolean =>
  method.code !== 'cash_on_delivery' || !getPaymentMethodWarningByCustomerType(method, customerType);
