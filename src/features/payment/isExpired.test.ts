import {isExpired} from './isExpired';

test('a saved card is valid until the end of its last day', () => {
  const card = {cc_exp_date: '2027-01-31'};
  expect(isExpired(card, new Date(2027, 0, 31, 12))).toBe(false);
  expect(isExpired(card, new Date(2027, 1, 1))).toBe(true);
});
