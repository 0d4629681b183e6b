import {addDecimal, calculateDiscount, getShortName} from './labels';

test.each([
  ['fixed', 199.99, 150, '-50 lei'],
  ['fixed', 1.9, 0.9, '-1 lei'],
  ['percentage', 100, 80, '-20%'],
  ['regular', '299.99', '239.99', '-20%'],
  ['percentage', 0, 0, ''],
])('discount badge "%s" of %p and %p', (type, base, selling, badge) =>
  expect(calculateDiscount(type, base, selling)).toBe(badge),
);

test.each([
  [12.5, '12.50'],
  [0.5, '0.50'],
  [12.55, 12.55],
  [7, 7],
])('%p with two decimals', (value, text) => expect(addDecimal(value)).toBe(text));

test.each([
  ['ana maria pop', 'AM'],
  ['Șerban', 'Ș'],
  ['', ''],
  [undefined, ''],
])('initials of %p', (name, initials) => expect(getShortName(name)).toBe(initials));
