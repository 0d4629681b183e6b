const CHECKOUT_LABELS: Readonly<Record<string, string | undefined>> = {
  internal: 'Livrare la domiciliu',
  ship_to_store: 'Livrare in magazin',
  reservation: 'Rezervare in magazin',
  abroad_delivery: 'Livrare in strainatate',
  abroad: 'Livrare in strainatate', // older orders
};

export const checkoutShippingLabel = (method: string | undefined): string | undefined =>
  CHECKOUT_LABELS[method ?? ''];

export const purchaseShippingLabel = (method: string | undefined): string | undefined =>
  method === 'regional_delivery' ? 'Livrare regionala' : checkoutShippingLabel(method);
