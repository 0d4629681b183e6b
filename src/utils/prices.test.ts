import {
  displayLocalCurrencyName,
  formatFractionalPart,
  formatIntegralPart,
  formatProductPrice,
  toBani,
} from './prices';

test.each([
  [1299.5, '1.299,50'],
  ['1299.00', '1.299,00'],
  [1234567.891, '1.234.567,89'],
  [0, '0,00'],
  [999.999, '1.000,00'],
  [1.005, '1,01'],
  [1000 / 12, '83,33'],
  [-12.5, '-12,50'],
  ['', ''],
  [undefined, ''],
  [null, ''],
  ['la cerere', ''],
])('the price %p reads "%s"', (amount, text) => {
  expect(formatProductPrice(amount)).toBe(text);
  expect([formatIntegralPart(amount), formatFractionalPart(amount)].filter(Boolean).join(',')).toBe(text);
});

test('amounts are compared in whole bani', () => {
  expect(toBani(1.9) - toBani(0.9)).toBe(100);
  expect(toBani('0.29')).toBe(29);
  expect(toBani(null)).toBeNaN();
});

test.each([
  [1, 'leu'],
  ['1.00', 'leu'],
  [1.5, 'lei'],
  [21, 'lei'],
  [undefined, 'lei'],
])('the currency after %p is "%s"', (amount, word) => expect(displayLocalCurrencyName(amount)).toBe(word));
