import {cardRules} from './cardInput';

beforeEach(() => jest.useFakeTimers({now: new Date(2027, 0, 31, 23)}));
afterEach(() => jest.useRealTimers());

test.each([
  ['number', '4111 1111 1111 1111', true],
  ['number', '4111 1111 1111 1112', false],
  ['expiry', '01/27', true],
  ['expiry', '0127', true],
  ['expiry', '12/26', false],
  ['expiry', '13/27', false],
] as const)('the field %s takes "%s": %s', (field, typed, isTaken) => {
  expect(cardRules()[field].validate(typed) === true).toBe(isTaken);
});
