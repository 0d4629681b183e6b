/**
 * Romanian texts for login and the SMS code. `errorMessage` leaves open whether the email or the
 * password was wrong, so it serves both cases.
 */
export const login = {
  title: 'Autentificare',
  create: 'Creeaza cont',
  description: 'Foloseste formularul de mai jos pentru a te autentifica in aplicatie',
  forgotPassword: 'Ai uitat parola?',
  noAccount: 'Nu ai cont?',
  createAccount: 'Creeaza-ti unul',
  errorMessage: 'Email sau parola invalid/a',
  socialLogin: 'sau continua cu',
  smsDescription:
    'Pentru a pastra siguranta contului tau, am trimis pe numarul tau de telefon un cod de verificare.',
  verify: 'Verifica',
  resendCode: 'Retrimite cod',
  rememberMe: 'Tine-ma minte',
} as const;
