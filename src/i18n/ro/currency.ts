/**
 * The currency's name as it is written in Romanian texts.
 */
export const currency = {
  lei: 'lei',
} as const;
