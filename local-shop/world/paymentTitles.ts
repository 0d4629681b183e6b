/**
 * Maps payment codes to the Romanian titles written on orders; both card codes share one title,
 * and a code without an entry gives undefined.
 */
export const PAYMENT_TITLES: Record<string, string> = {
  payu_cc: 'Card online',
  adyen_cc: 'Card online',
  cash_on_delivery: 'Numerar la livrare',
  milestone: 'Card la curier',
  oney_facilypay: 'Rate fără dobândă Oney',
  fintara: 'Credit online Fintara',
  payu_wire: 'Transfer bancar',
  ipay: 'Puncte de loialitate',
  pay_in_store: 'Plată în magazin',
  pay_in_store_reservation: 'Plată în magazin, la ridicare',
  no_payment_required: 'Nimic de plată',
};
