/**
 * Romanian title and empty message for products saved for later.
 */
export const saveProductForLater = {
  title: 'Produse salvate pentru mai tarziu',
  noProducts: 'Nu aveti produse salvate',
} as const;
