import {cardRules, expirationDateFormatter} from './cardInput';

beforeEach(() => jest.useFakeTimers({now: new Date(2027, 0, 31, 23)}));
afterEach(() => jest.useRealTimers());

test.each([
  ['number', '4111 1111 1111 1111', true],
  ['number', '4111 1111 1111 1112', false],
  ['expiry', '01/27', true],
  ['expiry', '0127', true],
  ['expiry', '1/27', true],
  ['expiry', '12/26', false],
  ['expiry', '13/27', false],
] as const)('the field %s takes "%s": %s', (field, typed, isTaken) => {
  expect(cardRules()[field].validate(typed) === true).toBe(isTaken);
});

test.each([
  ['1231', '12/31'],
  ['12/31', '12/31'],
  ['12/2031', '12/31'],
  ['1/27', '1/27'],
  ['12/20', '12/20'],
])('the expiry date "%s", filled in or typed, becomes "%s"', (text, date) => {
  expect(expirationDateFormatter('', text)).toBe(date);
  expect([...text].reduce((shown, key) => expirationDateFormatter(shown, shown + key), '')).toBe(date);
});

test('an expiry date can be corrected: what is deleted stays deleted, and a month is typed digit by digit', () => {
  expect(expirationDateFormatter('12/', '12')).toBe('12');
  expect(expirationDateFormatter('12/31', '2/31')).toBe('2/31');
  expect(expirationDateFormatter('/31', '0/31')).toBe('0/31');
  expect(expirationDateFormatter('0/31', '05/31')).toBe('05/31');
});
