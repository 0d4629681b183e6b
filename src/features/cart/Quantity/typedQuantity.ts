/** The number that was typed; nothing for a text that is none, or is below zero. The shop says what is too much. */
export const typedQuantity = (text: string): number | undefined =>
  /^\s*\d+(\.\d+)?\s*$/.test(text) ? Number(text) : undefined;
