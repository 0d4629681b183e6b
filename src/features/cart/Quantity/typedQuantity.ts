/** Parses a quantity; undefined for invalid or negative input. The backend checks the maximum. */
export const typedQuantity = (text: string): number | undefined =>
  /^\s*\d+(\.\d+)?\s*$/.test(text) ? Number(text) : undefined;
