/**
 * Romanian texts for promotions, with separate messages for an empty category and a promotion no
 * longer valid.
 */
export const promotions = {
  title: 'Promotii',
  categories: 'Categorii de oferte',
  emptyCategory: 'Nu mai exista oferte in aceasta categorie',
  noCmapaignActive: 'Aceasta promotie nu mai este valabila',
  seeAllPromo: 'Vezi oferta completa',
  filterPlaceholder: 'Cauta in promotii',
  close: 'Inchide',
} as const;
