/** Sums are whole bani inside the shop; lei with a fraction exist only in requests and answers. */
export type Bani = number;

export const toBani = (lei: number | string | undefined | null): Bani => Math.round(Number(lei ?? 0) * 100);

export const toLei = (bani: Bani): number => bani / 100;

export const sum = (amounts: Bani[]): Bani => amounts.reduce((total, amount) => total + amount, 0);

/** "1.234,50 lei", as it is written in messages to customers. */
export const inWords = (bani: Bani): string =>
  `${Math.trunc(bani / 100)
    .toString()
    .replace(/\B(?=(\d{3})+$)/g, '.')},${String(bani % 100).padStart(2, '0')} lei`;

/** Splits an amount in proportion to the weights; what rounding leaves over goes to the largest weight. */
export function share(amount: Bani, weights: Bani[]): Bani[] {
  const whole = sum(weights);
  if (whole === 0) {
    return weights.map(() => 0);
  }
  const parts = weights.map(weight => Math.floor((amount * weight) / whole));
  parts[weights.indexOf(Math.max(...weights))] += amount - sum(parts);
  return parts;
}
