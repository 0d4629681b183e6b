/**
 * Romanian texts for setting a password and confirming the change.
 */
export const resetPassword = {
  title: 'Seteaza-ti parola',
  successTitle: 'Felicitari',
  description: 'Parola ta a fost schimbata',
} as const;
