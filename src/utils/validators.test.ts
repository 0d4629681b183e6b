import {
  checkCNPAndReturnYear,
  isCIF,
  isIbanValid,
  isValidateCompanyRegNo,
  multipleValidation,
  validateAlphaNumeric,
  validateDiacritics,
  validateEmail,
  validateInternationalPhoneNumber,
  validateMobilePhoneNumber,
  validatePhoneNumber,
  validateStreet,
} from './validators';

const ERROR = 'gresit';

describe('birth year of a personal code', () => {
  beforeAll(() => {
    jest.useFakeTimers({now: new Date('2027-06-01')});
  });
  afterAll(() => {
    jest.useRealTimers();
  });

  test.each([
    ['1850101221144', 1985],
    ['4850101221144', 1885],
    ['5030101221144', 2003],
    ['7130101221144', 2013], // 14 years before the current one
    ['7140101221144', 1914],
    ['0850101221144', false],
    ['185010122114', false],
    ['18501012211440', false],
    ['185010122 144', false],
  ])('%s gives %p', (code, year) => expect(checkCNPAndReturnYear(code)).toBe(year));
});

describe('fiscal code', () => {
  const rule = isCIF(ERROR);

  test.each([undefined, '', 0, '14399840', 14399840, 'RO14399840', 'ro 143 998\t40', '1590082', '60'])(
    '%p passes',
    value => expect(rule(value)).toBeUndefined(),
  );
  test.each(['14399841', '1', 'RO12345678901', '1439984O', 'RORO14399840', 14399840.5, {}])(
    '%p fails',
    value => expect(rule(value)).toBe(ERROR),
  );
});

test.each([
  ['RO49AAAA1B31007593840000', true],
  ['ro49aaaa1b31007593840000', true],
  ['RO49 AAAA 1B31 0075 9384 0000', ERROR],
  ['RO48AAAA1B31007593840000', ERROR],
  ['DE49AAAA1B31007593840000', ERROR],
  [undefined, ERROR],
])('IBAN %p', (iban, result) => expect(isIbanValid(iban, ERROR)).toBe(result));

test.each([
  ['J40/1/2020', true],
  ['J-/-/-', false],
  ['', false],
])('trade-register number %p', (value, result) => expect(isValidateCompanyRegNo(value)).toBe(result));

describe('phone numbers', () => {
  const digits = (count: number) => '7'.repeat(count);

  test.each([
    [`+${digits(10)}`, false],
    [`+${digits(11)}`, true],
    [`+${digits(19)}`, true],
    [`+${digits(20)}`, false],
    [digits(8), false],
    [digits(9), true],
    [digits(13), true],
    [digits(14), false],
    [`00${digits(11)}`, true],
    [`00${digits(13)}`, false],
    [`00${digits(14)}`, true],
    ['0722 123 456', true],
    [722123456, true],
    ['0722-123-456', false],
    ['', false],
    [null, false],
  ])('%p', (value, isValid) => expect(validatePhoneNumber(value, ERROR)).toBe(isValid || ERROR));

  test.each([
    ['0722123456', true],
    ['072)-212-3456', true],
    ['072.212.3456', true],
    ['(072) 212 3456', false],
    ['0212123456', false],
    ['07221234567', false],
  ])('mobile %p', (value, isValid) => expect(validateMobilePhoneNumber(value, ERROR)).toBe(isValid || ERROR));

  test.each([
    ['+40722123456', 'RO', true],
    ['+4930123456', 'DE', true],
    ['+40722123456', 'DE', false],
    ['+40722', 'RO', false],
    ['', 'RO', false],
  ])('%p in %s', (number, country, isValid) =>
    expect(validateInternationalPhoneNumber(number, country, ERROR)).toBe(isValid || ERROR),
  );
});

test.each([
  ['ana.pop+x@mail.example.ro', true],
  ['"ana pop"@mail.ro', true],
  ['ana@[192.168.1.1]', true],
  ['ana..pop@mail.ro', false],
  ['ana@mail', false],
  ['ana@mail.r', false],
  ['ana@mail.ro ', false],
  ['ana@@mail.ro', false],
  ['', false],
  [5, false],
])('e-mail %p', (value, isValid) => expect(validateEmail(value, ERROR)).toBe(isValid || ERROR));

test('an empty e-mail passes only where it may be left out', () => {
  expect(validateEmail('', ERROR, true)).toBe(true);
  expect(validateEmail('ana', ERROR, true)).toBe(ERROR);
});

test.each([
  ['Str. Ștefan cel Mare 3/A (bl. 2; sc. B), ap-1', true],
  ['(Str. Mare)', false],
  ['Str. Şoseaua', false], // ş with cedilla
  ['Str. Mare #3', false],
  ['', false],
])('street %p', (value, isValid) => expect(validateStreet(value, ERROR)).toBe(isValid || ERROR));

test('an empty text has no diacritics, but no letters either', () => {
  expect(validateDiacritics('', ERROR)).toBe(true);
  expect(validateAlphaNumeric('', ERROR)).toBe(ERROR);
});

test.each([
  ['ș@mail.ro', ['diacritics', 'email'], undefined, 'Diacriticile nu sunt acceptate.'],
  ['ana', ['diacritics', 'email'], undefined, 'Introdu un email valid'],
  ['Ana Maria Pop', ['diacritics', 'alias', 'numberOfWords'], 3, true],
  [
    'Ana Maria Pop Ion',
    ['diacritics', 'alias', 'numberOfWords'],
    3,
    'Acest camp trebuie sa contina cel mult 3 cuvinte',
  ],
  ['Ana Maria Pop Ion', ['numberOfWords'], undefined, true],
  ['Ana!', [], undefined, true],
] as const)('%p under the rules %p', (value, types, maxWords, result) =>
  expect(multipleValidation(value, types, maxWords)).toBe(result),
);
