/**
 * Romanian labels for a seller's details. `productsNumber` takes a count, so 20 gives "20 de
 * produse", and one product has its own text.
 */
export const vendor = {
  name: 'Denumire:',
  address: 'Adresa:',
  CUI: 'CUI:',
  nrRegister: 'Nr. Inregistrare Registrul Comertului:',
  phone: 'Phone:',
  email: 'Email:',
  productsSelledBy: 'Produse vandute de {{sellerName}}',
  productsNumber: '{{productsNr}} de produse',
  singleProduct: '1 produs',
} as const;
