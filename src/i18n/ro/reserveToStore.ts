/**
 * Romanian texts for reserving a product in a store, from the choice of the store through the form
 * to the confirmation. Two of them need a value: `storeName` in the form's heading and
 * `reservationId` in the success title, where 12 gives "Rezervarea #12 a fost inregistrata!". The
 * hour 18 and the tax of 50 lei are fixed words of `info`, so a change of either means editing the
 * sentence.
 */
export const reserveToStore = {
  selectStore: {
    title: 'Alege magazinul',
    description: 'Produs disponibil doar in magazinele listate mai jos',
    info: 'Livram astazi la tine acasa, in acelasi oras cu magazinul, rezervarile plasate pana in ora 18. Taxa de livrare este 50 lei.',
    goToCartInfo:
      'Pentru a rezerva acest produs, trebuie sa il adaugi in cos. Poti continua de acolo procesul de rezervare si de selectare a magazinului din care vrei sa il ridici.',
    goToCartConfirmation:
      'Produsul pe care vrei sa il rezervi a fost adaugat in cos. Poti continua de acolo procesul de rezervare.',
    nextStep: 'Pasul urmator',
  },
  reservationForm: {
    title: 'Rezerva in magazin',
    storeName: 'Rezerva in magazinul {{storeName}}',
    changeStore: 'Schimba magazinul',
    guestInfo:
      'Dupa plasarea rezervarii iti vom crea un cont pentru a te bucura de beneficiile acestuia. Tot ce ai de facut este sa iti alegi parola dorita urmand instructiunile pe care ti le vom trimite pe email.',
  },
  auth: {
    enterEmail: 'Introdu adresa de email',
    enterPassword: 'Introdu parola',
  },
  success: {
    title: 'Rezervarea #{{reservationId}} a fost inregistrata!',
    description:
      'Iti multumim pentru rezervarea plasata. In scurt timp vei primi un email de confirmare, impreuna cu detaliile acesteia',
  },
} as const;
