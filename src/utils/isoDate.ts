/**
 * A date of the backend in ISO format, the only one that every JavaScript engine parses: "2025-07-05T22:00:00+00:00" of
 * "2025-07-05 22:00:00 +0000".
 */
export const isoDate = (written: string): string =>
  written
    .trim()
    .replace(/^(\d{4}-\d\d-\d\d) +/, '$1T')
    .replace(/^(.+T.+?) *(?:UTC|GMT)$/, '$1Z')
    .replace(/^(.+T.+?) *([+-]\d\d):?(\d\d)$/, '$1$2:$3');
