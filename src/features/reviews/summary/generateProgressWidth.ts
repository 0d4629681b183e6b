/** The width of a bar. Its minimum of 5% keeps the colour visible. */
export function generateProgressWidth(count: number, allReviews: number): `${number}%` {
  const share = (count / allReviews) * 100 || 0;
  return `${Math.min(Math.max(share, 5), 100).toFixed(2)}%` as `${number}%`;
}
