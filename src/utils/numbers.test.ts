import {toFixedNumberWithoutRounding} from './numbers';

test.each([
  [44.43789, '44.4378'],
  [-44.99999, '-44.9999'],
  ['45.18232889999999', '45.1823'],
  [26, '26'],
  [26.5, '26.5'],
])('%p cut after four decimals', (value, text) => expect(toFixedNumberWithoutRounding(value, 4)).toBe(text));
