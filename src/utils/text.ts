import {asText} from './lenient';

const ASCII_ONLY = /^[\0-\x7f]*$/;
const COMBINING_MARKS = /[\u0300-\u036f]/g;

/** Replaces letters with diacritics by plain letters. */
export const replaceDiacritics = (text: string): string => {
  const given = asText(text);
  return ASCII_ONLY.test(given)
    ? given
    : given.normalize('NFD').replace(COMBINING_MARKS, '').normalize('NFC');
};

/** For comparisons that ignore case and diacritics. */
export const foldText = (text: string): string => replaceDiacritics(text).toLowerCase();

/** Whether the text contains what was typed, ignoring case and diacritics. */
export const containsText = (text: string, typed: string): boolean =>
  foldText(text).includes(foldText(typed));

/** Removes a number at the end: "televizoare-12" becomes "televizoare". */
export const removeNumberEndings = (text: string): string => asText(text).replace(/-\d+$/, '');

export const capitalizeFirstLetter = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

const CEDILLA_LETTERS: Readonly<Record<string, string>> = {ş: 'ș', Ş: 'Ș', ţ: 'ț', Ţ: 'Ț'};

/** Romanian letters as keyboards write them today. Older records have the look-alikes with a cedilla. */
export const withCommaLetters = (text: string): string =>
  text.replace(/[şŞţŢ]/g, letter => CEDILLA_LETTERS[letter]);
