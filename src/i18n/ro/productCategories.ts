/**
 * Romanian messages for categories without subcategories and searches without a match.
 */
export const productCategories = {
  noSubcategories: 'Nu exista subcategorii.',
  noResultTitle: 'Nicio categorie',
  noResultSubtitle: 'Incearca sa cauti folosind alt termen',
} as const;
