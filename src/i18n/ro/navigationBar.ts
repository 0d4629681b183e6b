/**
 * Romanian names of the five entries of the navigation bar.
 */
export const navigationBar = {
  home: 'Acasa',
  products: 'Produse',
  basket: 'Cos',
  favourites: 'Favorite',
  myAccount: 'Cont',
} as const;
