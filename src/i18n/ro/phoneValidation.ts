import {brandWord} from '../editionWords';

export const phoneValidation = {
  validated: '(validat)',
  invalid: '(nevalidat)',
  change: 'Schimba',
  addNew: 'Adauga',
  validate: 'Valideaza',
  ordersDescription: `Pentru a vedea comenzile plasate in magazine, te rugam sa parcurgi pasii de validare a numarului de telefon setat in contul tau ${brandWord}. Apasa apoi butonul “Trimite SMS“ si introdu mai jos codul primit pe telefon.`,
  checkoutDescription: `Pentru a continua comanda, te rugam sa parcurgi pasii de validare a numarului de telefon setat in contul tau ${brandWord}. Introdu un numar de telefon valid, apasa butonul “Trimite SMS“ si introdu mai jos codul primit pe telefon.`,
  accountDescription:
    'Prin validarea numarului de telefon ne asiguram ca acesta iti apartine. Apasa butonul “Trimite SMS“ si introdu mai jos codul primit pe telefon.',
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
