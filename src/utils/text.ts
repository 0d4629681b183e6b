import {asText} from './lenient';

const ASCII_ONLY = /^[\0-\x7f]*$/;
const COMBINING_MARKS = /[\u0300-\u036f]/g;

/** The text with plain letters in place of letters with diacritics; a text without any comes back equal. */
export const replaceDiacritics = (text: string): string => {
  const given = asText(text);
  return ASCII_ONLY.test(given)
    ? given
    : given.normalize('NFD').replace(COMBINING_MARKS, '').normalize('NFC');
};

/** "televizoare" of "televizoare-12". */
export const removeNumberEndings = (text: string): string => asText(text).replace(/-\d+$/, '');

export const capitalizeFirstLetter = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);
