/**
 * The Romanian announcement that Black Friday offers start in the morning.
 */
export const blackFriday = {
  title:
    'Ne pregatim sa iti oferim cele mai bune oferte de Black Friday! Ne vedem de dimineata la prima ora. Activeaza-ti notificarile!',
} as const;
