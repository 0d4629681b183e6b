export const PAYMENT_TITLES: Record<string, string> = {
  payu_cc: 'Card online',
  adyen_cc: 'Card online',
  cash_on_delivery: 'Numerar la livrare',
  milestone: 'Card la curier',
  oney_facilypay: 'Rate fara dobanda Oney',
  fintara: 'Credit online Fintara',
  payu_wire: 'Transfer bancar',
  ipay: 'Puncte de loialitate',
  pay_in_store: 'Plata in magazin',
  pay_in_store_reservation: 'Plata in magazin, la ridicare',
  no_payment_required: 'Nimic de plata',
};
