import type {Cart} from '@/models/cart';
import type {CheckoutPaymentMethod, OneyPlan, PaymentMethodData} from '@/models/payments';

type OfferedMethod = Pick<CheckoutPaymentMethod, 'code'>;
type CartMethod = Pick<NonNullable<Cart['payment_method']>, 'payment_code'>;

/** The choice of a method as the cart takes it. The cart's own method can be given as well. */
export function createPaymentMethodData(
  method: Partial<OfferedMethod & CartMethod>,
  oneyPlan?: OneyPlan | object,
): PaymentMethodData {
  const payment_code = (method.code || method.payment_code)!;
  switch (payment_code) {
    case 'cash_on_delivery':
    case 'payu_wire':
    case 'fintara':
      return {payment_code, form_data: {}};
    case 'oney_facilypay':
      return {payment_code, form_data: {...oneyPlan}};
    case 'no_payment_required':
      return {payment_code};
    default:
      return {payment_code, form_data: {enable_pbc: false}};
  }
}
