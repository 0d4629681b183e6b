import {countryCodeToFlag, splitPhoneNumber} from './phone';

test.each([
  ['0722 123 456', ['+40'], '+40', '722123456'],
  ['+40 722-123-456', ['+4', '+40'], '+4', '0722123456'],
  ['+49 30 123', ['+40', '+49'], '+49', '30123'],
  ['+998 90 123', ['+40'], '+998', '90123'],
  [undefined, ['+40'], '+40', ''],
])('%p in its parts', (phone, prefixes, prefix, number) =>
  expect(splitPhoneNumber(phone, prefixes)).toEqual({prefix, number}),
);

test('the flag of a country', () => expect(countryCodeToFlag('ro')).toBe('🇷🇴'));
