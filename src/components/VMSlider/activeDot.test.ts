/*
 * Checks which dot is active at given scroll offsets, including bounces and empty strips.
 */
import {countDots, findActiveDot} from './activeDot';

// Around a third, 334 rounds to 0.33 and gives 0.99, still dot 0; 336 gives 1.02, dot 1.
test.each([
  ['the start', 0, 1000, 10, 0],
  ['a bounce past the start', -40, 1000, 10, 0],
  ['just before a third', 334, 1000, 10, 0],
  ['just after a third', 336, 1000, 10, 1],
  ['almost the end', 994, 1000, 10, 2],
  ['the very end', 1000, 1000, 10, 3],
  ['a bounce past the end', 1040, 1000, 10, 3],
  ['a strip that fits', 0, 0, 2, 0],
  ['the end of two items', 60, 60, 2, 1],
  ['an empty strip', 0, 0, 0, 0],
])('%s', (_place, offset, scrollable, items, dot) => {
  expect(findActiveDot(offset, scrollable, countDots(items))).toBe(dot);
});
