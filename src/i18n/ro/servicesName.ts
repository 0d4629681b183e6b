/**
 * Romanian names of services; the first four keys are spelled like the values of
 * `CartServiceLine.category`.
 */
export const servicesName = {
  extra_warranty: 'Extra Garantie',
  mobile_protect: 'Mobile Protect',
  install: 'Serviciu de instalare',
  buyback: 'Preluare Rabla',
  twoXDifference: '2xDiferenta',
  product_return: 'Procedura de retur produse',
  delivery: 'Termeni si conditii de livrare',
} as const;
