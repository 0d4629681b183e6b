/** The texts of the onboarding pages. */
export const messages = [
  {
    title: 'Acces la toate promotiile',
    message: 'Ai acces rapid la toate promotiile direct din buzunarul tau',
  },
  {
    title: 'Gama variata de produse',
    message: 'Iti oferim o gama variata de produse indiferent de gusturile si nevoile tale ',
  },
  {
    title: 'Acces rapid la comenzile tale',
    message: 'Afla orice detaliu legat de comenzile tale in orice moment, oriunde ai fi',
  },
];
