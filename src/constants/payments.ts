/** The payment methods that the app knows by name, under their codes. The shop may offer others too. */
export const paymentsCode = {
  payu_cc: 'payu_cc',
  payu_wire: 'payu_wire',
  oney_facilypay: 'oney_facilypay',
  fintara: 'fintara',
  cash_on_delivery: 'cash_on_delivery',
  milestone: 'milestone',
  pay_in_store: 'pay_in_store',
  ipay: 'ipay',
  adyen_cc: 'adyen_cc',
} as const;

/** Payment methods by what they are. */
export const PaymentMethodsEnum = {
  payU: 'payu_cc',
  wire: 'payu_wire',
  oney: 'oney_facilypay',
  fintara: 'fintara',
  cashOnDelivery: 'cash_on_delivery',
  noPaymentRequired: 'no_payment_required',
} as const;

/** The labels of the plans that pay in three and in four instalments. */
export const OneyEnum = {three: '3X ONEY', four: '4X ONEY'} as const;
