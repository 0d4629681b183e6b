/*
 * Covers rounding, the 5% minimum, a zero total and the 100% cap.
 */
import {generateProgressWidth} from './generateProgressWidth';

test.each([
  [3, 7, '42.86%'],
  [0, 7, '5.00%'],
  [0, 0, '5.00%'],
  [9, 7, '100.00%'],
])('%p of %p reviews: %s', (count, all, width) => expect(generateProgressWidth(count, all)).toBe(width));
