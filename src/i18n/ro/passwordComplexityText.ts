/**
 * Password strength in words for scores 0 to 5; 0 and 1 read the same.
 */
export const passwordComplexityText = {
  0: 'Foarte slaba',
  1: 'Foarte slaba',
  2: 'Slaba',
  3: 'Medie',
  4: 'Buna',
  5: 'Foarte buna',
} as const;
