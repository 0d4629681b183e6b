/**
 * Romanian greeting and login prompt for a user without a session.
 */
export const guestUser = {
  helloMessage: 'Salut!',
  loginInfo: 'Autentifica-te pentru a avea acces la toate detaliile legate de contul tau.',
} as const;
