/**
 * Romanian title and retry label for a lost internet connection.
 */
export const noInternetConnection = {
  title: 'Lipsa conexiune internet!',
  button: 'Reincearca',
} as const;
