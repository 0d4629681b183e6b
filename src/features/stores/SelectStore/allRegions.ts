/**
 * Labels both the county field and the row in its sheet, so the two read the same.
 */
export const ALL_REGIONS = 'Toate regiunile';
