/** Width of a star's bar. One without reviews is drawn as a stub, so that its colour can be seen. */
export function generateProgressWidth(count: number, allReviews: number): `${number}%` {
  const share = (count / allReviews) * 100 || 0;
  return `${Math.min(Math.max(share, 5), 100).toFixed(2)}%` as `${number}%`;
}
