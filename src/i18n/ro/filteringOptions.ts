/**
 * Review filter labels by number of stars: "filteringOptions:1" to "filteringOptions:5".
 */
export const filteringOptions = {
  1: 'Doar recenziile cu 1 stea',
  2: 'Doar recenziile cu 2 stele',
  3: 'Doar recenziile cu 3 stele',
  4: 'Doar recenziile cu 4 stele',
  5: 'Doar recenziile cu 5 stele',
} as const;
