/**
 * Romanian labels for filtering, sorting, searching and showing results.
 */
export const components = {
  filter: 'Filtreaza',
  sort: 'Sorteaza',
  searchBrandFilter: 'Cauta',
  show: 'Afiseaza',
} as const;
