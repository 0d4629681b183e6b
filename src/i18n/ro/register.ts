/*
 * Romanian texts for the registration form: its introduction, field labels, consent, validation
 * errors and success message. The brand is put in when the module loads, whereas the limits in the
 * error messages are filled in at each lookup. The nested records are reached level by level, as
 * in "register:formStrings:email:label"; a key that stops at "register:formStrings:email" finds a
 * record and gives an empty text.
 */
import {brandWord} from '../editionWords';

/**
 * `termsAgreement`, `termsAndConditions` and `appUsing` read as one sentence in that order, and
 * `gdprInfo` runs on into `gdpr`. The pieces have no spaces at their ends, so whoever joins them
 * has to add these. `maxLength` and `minLength` both take `charLimit`, so 255 gives "maximum 255
 * caractere" in the first; `maxWordsField` takes `maxWords`.
 */
export const register = {
  title: 'Creeaza un cont nou',
  info: 'Foloseste formularul de mai jos pentru a-ti creea un cont',
  infoRegisterTitle: 'De ce sa iti creezi cont?',
  infoRegister_1:
    'Reduci timpul de finalizare a comenzii prin salvarea datelor de facturare, livrare si plata',
  infoRegister_2: 'Verifici situatia comenzilor tale',
  infoRegister_3: 'Salvezi produse in wishlist si faci liste de cumparaturi',
  haveAccount: 'Ai deja cont?',
  loginHere: 'Autentifica-te aici',
  registerText: 'Inregistrare',
  termsAgreement: 'Sunt de acord cu',
  termsAndConditions: 'Termenii si conditiile',
  appUsing: `de utilizare a platformei ${brandWord}`,
  gdprInfo: 'Informatie - Pentru informatii suplimentare, va rugam sa accesati pagina',
  gdpr: 'Protectia datelor cu Caracter Personal',
  newsletterSubscribe: `Aboneaza-te la newsletter-ul ${brandWord} pentru a primi cele mai bune oferte!`,
  successRegister: {
    title: 'Contul a fost inregistrat cu success!',
    description: 'Te poti autentifica completand campurile de mai jos',
  },
  formStrings: {
    firstName: {
      label: 'Prenume',
      placeholder: 'Introdu prenumele',
    },
    lastName: {
      label: 'Nume',
      placeholder: 'Introdu numele',
    },
    email: {
      label: 'Email',
      placeholder: 'Introdu adresa de email',
    },
    mobile: {
      label: 'Numar de telefon',
      placeholder: 'Introdu numarul de telefon',
    },
    password: {
      label: 'Parola',
      placeholder: 'Introdu parola',
    },
    password_confirm: {
      label: 'Confirma Parola',
      placeholder: 'Confirma parola',
    },
    alias: {
      label: 'Alias',
      placeholder: 'Introdu alias-ul',
    },
  },
  errors: {
    requiredField: 'Acest camp este obligatoriu',
    maxLength: 'Acest camp trebuie sa contina maximum {{charLimit}} caractere',
    minLength: 'Acest camp trebuie sa contina minimum {{charLimit}} caractere',
    validEmail: 'Introdu un email valid',
    validPhone: 'Introdu un numar de telefon valid',
    passwordsNotEqual: 'Parola introdusa nu corespunde cu parola initiala',
    alphaNumericField: 'Foloseste doar caractere alfanumerice',
    maxWordsField: 'Acest camp trebuie sa contina cel mult {{maxWords}} cuvinte',
  },
  createWithEmail: 'Creeaza cont cu adresa de email',
} as const;
