/**
 * Romanian texts for recovering a password. `recoverPasswordError` promises an email only if the
 * account exists, so it doesn't reveal whether it does.
 */
export const recoverPassword = {
  title: 'Recuperare parola',
  recoverPasswordError: 'Daca exista un cont asociat adresei de email, vei primi un email de confirmare',
  info: 'In scurt timp iti vom trimite un email la adresa de mai jos cu instructiuni pentru recuperarea parolei',
  emailAddress: 'Adresa ta de email',
  insertEmailAddress: 'Introdu adresa de email',
  recoverPasswordInstructions: 'Urmeaza instructiunile primite pe email',
} as const;
