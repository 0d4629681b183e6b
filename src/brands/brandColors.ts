import {isKeldaEdition} from '@/config/buildSettings';

/** Colours of the running edition's drawings. */
export const brandColors = isKeldaEdition
  ? {accent: '#E7000B', sun: '#FFB900'}
  : {accent: '#BC003B', sun: '#FFC348'};
