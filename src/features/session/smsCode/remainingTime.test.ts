/*
 * Covers the wording at its limits: 60 is still seconds, 61 has a singular rest.
 */
import {remainingTime} from './remainingTime';

test.each([
  [299, '4 minute si 59 de secunde'],
  [120, '2 minute'],
  [61, '1 minute si o secunda'],
  [60, '60 secunde'],
  [1, '1 secunde'],
])('%d seconds read "%s"', (seconds, text) => expect(remainingTime(seconds)).toBe(text));
