/** Payment codes of orders. */
export const PaymentMethods = {
  PayInStore: 'pay_in_store',
  CashOnDelivery: 'cash_on_delivery',
  PayUCC: 'payu_cc',
} as const;

/** Card payments are refunded to the card. For all others the return form asks for a bank account. */
export const neededBankDetails = (source: string, paymentMethod: string) => ({
  isVisible: source === 'offline' || paymentMethod !== PaymentMethods.PayUCC,
  isRequired: source === 'offline' || paymentMethod === PaymentMethods.CashOnDelivery,
});
