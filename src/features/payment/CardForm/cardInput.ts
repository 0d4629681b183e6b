import {findText} from '@/i18n';
import type {ValidationResult} from '@/utils/validators';

/** Formats the input while typing. Deleted separators aren't inserted again. */
const whileTyping = (format: (text: string) => string) => (previous: string, next: string) =>
  next.length < previous.length ? next : format(next);

/** "4111 1111 1111 1111" */
export const cardNumberFormatter = whileTyping(text =>
  text.replace(/\W/g, '').replace(/\w{4}/g, '$& ').slice(0, 19),
);
/** "12/25", also of the "12/2025" that browsers fill in. */
export const expirationDateFormatter = whileTyping(text =>
  text.replace(/^(\d\d|\d(?=\W))\W*(?:20(?=\d))?(\d{0,2}).*/, '$1/$2'),
);

/** The Luhn check. */
function hasCheckDigit(number: string): boolean {
  const values = [...number].reverse().map((digit, index) => Number(digit) * (index % 2 ? 2 : 1));
  return values.reduce((sum, value) => sum + (value > 9 ? value - 9 : value), 0) % 10 === 0;
}

const isCardNumber = (text: string) => {
  const number = text.replace(/\s/g, '');
  return /^\d{13,16}$/.test(number) && hasCheckDigit(number);
};

/** Month and year of "12/25" or "1/25", and of "1225" as browsers fill it in. */
export function readExpiry(text: string): {month: string; year: string} | undefined {
  const [, month, year] = /^(0[1-9]|1[0-2]|[1-9](?=\/))\s*\/?\s*(\d{2})$/.exec(text.trim()) ?? [];
  return month ? {month: month.padStart(2, '0'), year: `20${year}`} : undefined;
}

/** A card is valid until the end of its month. */
function isStillGood(text: string): boolean {
  const expiry = readExpiry(text);
  return expiry !== undefined && new Date(Number(expiry.year), Number(expiry.month), 1) > new Date();
}

const rulesFor = (isValid: (text: string) => boolean, requiredText: string, invalidText: string) => ({
  required: {value: true, message: findText(`basket:checkout:errors:${requiredText}`)},
  validate: (value: unknown): ValidationResult =>
    isValid(String(value)) || findText(`basket:checkout:errors:${invalidText}`),
});

/** The `rules` of the fields, for react-hook-form. */
export const cardRules = () => ({
  number: rulesFor(isCardNumber, 'cardNumberRequired', 'cardNumberInvalid'),
  expiry: rulesFor(isStillGood, 'expirationRequired', 'expirationInvalid'),
  cvc: rulesFor(text => /^\d{3}$/.test(text), 'securityCodeRequired', 'securityCodeInvalid'),
  holderName: rulesFor(
    text => /\p{L}/u.test(text) && !/\d/.test(text),
    'cardHolderNameRequired',
    'cardHolderNameInvalid',
  ),
});
