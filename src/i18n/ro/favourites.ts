/**
 * Romanian texts for the list of favourites. `subtitle` needs a count, so 3 gives "3 produse"; a
 * single product has its own text, as the plural wouldn't fit.
 */
export const favourites = {
  title: 'Favorite',
  singleProduct: '1 produs',
  subtitle: '{{numberOfProducts}} produse',
  noAccountWarning: 'Trebuie sa fii autentificat pentru a adauga produse in lista de favorite.',
  noAccountScreen: {
    title: 'Nu esti autentificat',
    subtitle: 'Trebuie sa te autentifici pentru a vedea produsele favorite din contul tau.',
    button: 'Autentifica-te',
  },
  emptyWishlistScreen: {
    title: 'Nu ai produse favorite salvate',
    button: 'Inapoi la cumparaturi',
  },
  detailsBtn: 'Vezi detalii',
} as const;
