/*
 * Romanian texts for confirming a phone number by an SMS code. The reason given differs with the
 * place: seeing store orders, going on with an order, or proving in the account that the number is
 * the customer's.
 */
import {brandWord} from '../editionWords';

/**
 * The three long descriptions quote the button "Trimite SMS" by its label, so a change of
 * `sendSMS` has to be made in them too. `invalidPhone` spells out the accepted form, 10 digits
 * without an international prefix, and has to agree with the check that leads to it.
 */
export const phoneValidation = {
  validated: '(validat)',
  invalid: '(nevalidat)',
  change: 'Schimba',
  addNew: 'Adauga',
  validate: 'Valideaza',
  ordersDescription: `Pentru afisarea comenzilor plasate in magazine te rugam sa parcurgi pasii urmatori de validare a numarului de telefon setat in contul tau ${brandWord}. Tot ce trebuie sa faci este sa apesi pe butonul “Trimite SMS“, apoi sa introduci mai jos codul primit pe telefon.`,
  checkoutDescription: `Pentru a putea continua comanda te rugam sa parcurgi pasii urmatori de validare a numarului de telefon setat in contul tau ${brandWord}. Introdu un numar de telefon valid apoi tot ce trebuie sa faci este sa apesi pe butonul “Trimite SMS“ si sa introduci mai jos codul primit pe telefon.`,
  accountDescription:
    'Validarea numarului de telefon este necesara pentru a ne asigura ca tu esti posesorul lui. Tot ce trebuie sa faci este sa apesi pe butonul “Trimite SMS“, apoi sa introduci mai jos codul primit pe telefon.',
  validateTitle: 'Valideaza numarul de telefon',
  changeNumber: 'Schimba numarul de telefon',
  sendSMS: 'Trimite SMS',
  resendSMS: 'Retrimite SMS',
  smsSent: 'SMS trimis',
  smsCode: 'Cod SMS',
  ordersBox: 'Pentru a vedea comenzile tale trebuie mai intai sa iti confirmi numarul de telefon.',
  confirmNumber: 'Confirma numarul de telefon.',
  invalidPhone:
    'Sunt acceptate numere de telefon mobil, doar din Romania, formate din 10 cifre, fara prefix international.',
} as const;
