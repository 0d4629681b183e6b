import {parsePhoneNumberFromString, type CountryCode} from 'libphonenumber-js';

/** Shown where `internationalNumber` finds no number. */
export const INVALID_PHONE_NUMBER = 'Numarul de telefon nu este valid';

/** A number as typed in a country, in its international form: "+40722123456". Nothing when it can't be one. */
export const internationalNumber = (text: string, countryCode = 'RO'): string | undefined =>
  parsePhoneNumberFromString(text, (countryCode || 'RO') as CountryCode)?.number;
