/**
 * Romanian title and retry label for a notice of technical trouble.
 */
export const appBlocked = {
  title: 'Ne pare rau, intampinam probleme tehnice.',
  button: 'Reincearca',
} as const;
