import {asText} from './lenient';

const ROMANIAN_PREFIX = '+40';

const REGIONAL_INDICATOR_OFFSET = 127397;

/** The flag emoji of a two-letter country code. */
export const countryCodeToFlag = (code: string): string =>
  [...asText(code).toUpperCase()]
    .map(letter => String.fromCodePoint(REGIONAL_INDICATOR_OFFSET + letter.charCodeAt(0)))
    .join('');

/** Splits a phone number into country prefix and number. Without a prefix it is Romanian. */
export const splitPhoneNumber = (
  phone: string | null | undefined,
  prefixes: readonly string[],
): {prefix: string; number: string} => {
  const digits = String(phone ?? '').replace(/[^+\d]/g, '');
  if (!digits.startsWith('+')) {
    return {prefix: ROMANIAN_PREFIX, number: digits.replace(/^0/, '')};
  }
  const prefix = prefixes.find(known => digits.startsWith(known)) ?? digits.slice(0, 4);
  return {prefix, number: digits.slice(prefix.length)};
};
