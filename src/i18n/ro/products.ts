/**
 * Romanian texts for product lists and comparison; with 24 as `numberOfProducts`, `screenSubtitle`
 * gives "24 produse".
 */
export const products = {
  screenSubtitle: '{{numberOfProducts}} produse',
  screenSubtitleResealed: '{{numberOfProducts}} produse resigilate',
  noResealed: 'Nu exista produse resigilate in aceasta categorie',
  compareTitle: 'Compara produse',
  compareProducts: 'Produse',
  title: 'Produse',
} as const;
