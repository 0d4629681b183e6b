/** Payment codes of orders. */
export const PaymentMethods = {
  PayInStore: 'pay_in_store',
  CashOnDelivery: 'cash_on_delivery',
  PayUCC: 'payu_cc',
} as const;

/** A refund goes back to the card that has paid; whoever paid in cash or in a store has to name an account. */
export const neededBankDetails = (source: string, paymentMethod: string) => ({
  isVisible: source === 'offline' || paymentMethod !== PaymentMethods.PayUCC,
  isRequired: source === 'offline' || paymentMethod === PaymentMethods.CashOnDelivery,
});
