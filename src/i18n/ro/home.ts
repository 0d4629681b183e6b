/**
 * Romanian headings and links of the home page.
 */
export const home = {
  topOffers: 'Top Oferte',
  categories: 'Categorii',
  seeAll: 'Vezi toate',
  promotions: 'Promotii',
  otherOffers: 'Alte oferte',
  title: 'Acasa',
} as const;
