const MAX_DOTS = 4;

export const countDots = (items: number) => Math.min(MAX_DOTS, items);

/** `scrollable`: the maximum scroll offset. Only there the last dot is active. */
export function findActiveDot(offset: number, scrollable: number, dots: number) {
  if (scrollable <= 0 || dots === 0) {
    return 0;
  }
  const fraction = Math.round((Math.max(0, offset) / scrollable) * 100) / 100;
  return Math.min(dots - 1, Math.floor(fraction * (dots - 1)));
}
