import type {CheckoutPaymentMethod} from '@/models/payments';

type CustomerType = 1 | 2 | null | undefined;

/** Why customers of this type can't pay by a method. */
export const getPaymentMethodWarningByCustomerType = (
  {options}: CheckoutPaymentMethod,
  customerType: CustomerType,
): string | undefined => (customerType ? options?.warning?.[customerType] : undefined) || undefined;

/** Such a warning closes cash on delivery; with other methods it is only a hint. */
export const isPaymentMethodEnabled = (method: CheckoutPaymentMethod, customerType: CustomerType): boolean =>
  method.code !== 'cash_on_delivery' || !getPaymentMethodWarningByCustomerType(method, customerType);
