import {parsePhoneNumberFromString} from 'libphonenumber-js';

import {replaceDiacritics} from './text';

/** The result of a react-hook-form validation: true or the error message. */
export type ValidationResult = true | string;

type Value = unknown;

const check = (isValid: boolean, message: string): ValidationResult => isValid || message;

const matches = (value: Value, pattern: RegExp): boolean => typeof value === 'string' && pattern.test(value);

/** The birth year in a Romanian personal identification number (CNP); false when the number is invalid. */
export const checkCNPAndReturnYear = (code: string): number | false => {
  if (!matches(code, /^[1-9]\d{12}$/)) {
    return false;
  }
  const firstDigit = Number(code[0]);
  const yearOfCentury = Number(code.slice(1, 3));
  if (firstDigit <= 2) {
    return 1900 + yearOfCentury;
  }
  if (firstDigit <= 4) {
    return 1800 + yearOfCentury;
  }
  const year = 2000 + yearOfCentury;
  // Foreign residents' numbers don't contain the century. Nobody younger than 14 has one.
  const isOfLastCentury = firstDigit >= 7 && year > new Date().getFullYear() - 14;
  return isOfLastCentury ? year - 100 : year;
};

const FISCAL_CODE_WEIGHTS = [2, 3, 5, 7, 1, 2, 3, 5, 7]; // from the digit before the control digit leftwards

const isFiscalCode = (value: Value): boolean => {
  if (typeof value !== 'string' && !Number.isInteger(value)) {
    return false;
  }
  const code = String(value).replace(/\s/g, '').toUpperCase().replace(/^RO/, '');
  if (!/^\d{2,10}$/.test(code)) {
    return false;
  }
  const [controlDigit, ...digits] = [...code].reverse().map(Number);
  const sum = digits.reduce((total, digit, index) => total + digit * FISCAL_CODE_WEIGHTS[index], 0);
  return ((sum * 10) % 11) % 10 === controlDigit;
};

/** Validates the fiscal code of a Romanian company. An empty value is valid. */
export const isCIF =
  (message = 'Invalid fiscal code') =>
  (value: Value): string | undefined =>
    !value || isFiscalCode(value) ? undefined : message;

/** Modulo 97 of a number that is too large for `Number`, calculated in parts. */
const remainderBy97 = (digits: string): number =>
  (digits.match(/\d{1,7}/g) ?? []).reduce((remainder, piece) => Number(`${remainder}${piece}`) % 97, 0);

/** Validates a Romanian IBAN without spaces. */
export const isIbanValid = (iban: Value, message: string): ValidationResult => {
  if (typeof iban !== 'string' || !/^RO\d{2}[A-Z]{4}[A-Z\d]{16}$/i.test(iban)) {
    return message;
  }
  const rearranged = iban.slice(4) + iban.slice(0, 4);
  const digits = rearranged.replace(/[A-Z]/gi, letter => String(parseInt(letter, 36)));
  return check(remainderBy97(digits) === 1, message);
};

/** False for the placeholder "-/-/-", which the company register uses for missing numbers. */
export const isValidateCompanyRegNo = (value: string | null | undefined): boolean =>
  Boolean(value) && !String(value).includes('-/-/-');

export const validatePhoneNumber = (value: Value, message = 'Numar de telefon invalid'): ValidationResult =>
  check(/^(?:\+\d{11,19}|\d{9,13}|00\d{14,19})$/.test(String(value ?? '').replace(/\s/g, '')), message);

/** Validates a phone number with its country prefix. */
export const validateInternationalPhoneNumber = (
  number: string,
  countryCode: string,
  message: string,
): ValidationResult => {
  const parsed = parsePhoneNumberFromString(String(number ?? ''));
  return check(parsed !== undefined && parsed.isValid() && parsed.country === countryCode, message);
};

/** Validates a Romanian mobile number, "0722 123 456" or "0722123456". */
export const validateMobilePhoneNumber = (value: Value, message: string): ValidationResult =>
  check(matches(value, /^07\d\)?[-. ]?\d{3}[-. ]?\d{4}$/), message);

const EMAIL_LOCAL_PART = /(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")/;
const EMAIL_DOMAIN = /(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,})/;
const EMAIL = new RegExp(`^${EMAIL_LOCAL_PART.source}@${EMAIL_DOMAIN.source}$`);

export const validateEmail = (value: Value, message: string, allowEmpty = false): ValidationResult =>
  check(value ? matches(value, EMAIL) : allowEmpty, message);

export const validateAlphaNumeric = (value: Value, message: string): ValidationResult =>
  check(matches(value, /^[A-Za-z\d -]+$/), message);

export const validateAlphaNumericAndDiacritics = (value: Value, message: string): ValidationResult =>
  check(matches(value, /^[A-Za-z\d\sĂăÂâÎîȘșȚț-]+$/), message);

export const validateAlias = (value: Value, message: string): ValidationResult =>
  check(matches(value, /^[A-Za-z\d .]+$/), message);

export const validateStreet = (value: Value, message: string): ValidationResult =>
  check(matches(value, /^[A-Za-z\d][A-Za-z\d\s/,.;()ĂăÂâÎîȘșȚț-]*$/), message);

export const validateDiacritics = (value: Value, message: string): ValidationResult =>
  check(typeof value !== 'string' || replaceDiacritics(value) === value, message);

export const validateNumberOfWords = (value: Value, maxWords: number, message: string): ValidationResult =>
  check(typeof value !== 'string' || value.split(' ').filter(Boolean).length <= maxWords, message);

export const ValidationTypes = {
  alphaNumeric: 'alphaNumeric',
  alphaNumericWithDiacritics: 'alphaNumericWithDiacritics',
  diacritics: 'diacritics',
  numberOfWords: 'numberOfWords',
  email: 'email',
  alias: 'alias',
  street: 'street',
} as const;
export type ValidationType = keyof typeof ValidationTypes;

const RULES: Record<ValidationType, (value: Value, maxWords?: number) => ValidationResult> = {
  alphaNumeric: value => validateAlphaNumeric(value, 'Foloseste doar caractere alfanumerice, - si spatiu'),
  alphaNumericWithDiacritics: value =>
    validateAlphaNumericAndDiacritics(
      value,
      'Foloseste doar caractere alfanumerice, diacritice romanesti,  - si spatiu',
    ),
  diacritics: value => validateDiacritics(value, 'Diacriticile nu sunt acceptate.'),
  numberOfWords: (value, maxWords) =>
    !maxWords ||
    validateNumberOfWords(value, maxWords, `Acest camp trebuie sa contina cel mult ${maxWords} cuvinte`),
  email: value => validateEmail(value, 'Introdu un email valid'),
  alias: value => validateAlias(value, 'Foloseste doar caractere alfanumerice, . si spatiu'),
  street: value =>
    validateStreet(
      value,
      'Adresa trebuie sa inceapa cu litera sau cifra si poate contine doar litere, cifre, spatii, diacritice romanesti si semnele - / , . ; ( ).',
    ),
};

/** Returns the first error message of several rules, or true. */
export const multipleValidation = (
  value: Value,
  types: readonly ValidationType[],
  maxWords?: number,
): ValidationResult => {
  for (const type of types) {
    const result = RULES[type]?.(value, maxWords) ?? true;
    if (result !== true) {
      return result;
    }
  }
  return true;
};
