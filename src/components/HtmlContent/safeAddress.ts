const LINK_SCHEMES = ['http', 'https', 'mailto', 'tel'];
const PICTURE_SCHEMES = ['http', 'https'];

/** Browsers ignore white space and control characters in "java\nscript:", so they are removed before the check. */
const clean = (address: string) =>
  address.replace(/[\u0000-\u0020\u007f-\u009f\u200b-\u200f\u2028\u2029]/g, '');

function withScheme(address: string, base: string, schemes: string[]): string | undefined {
  const cleaned = clean(address);
  if (/^[/\\]{2}/.test(cleaned)) {
    return `https://${cleaned.slice(2)}`;
  }
  if (cleaned.startsWith('/')) {
    return base + cleaned;
  }
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(cleaned)?.[1].toLowerCase();
  return scheme && schemes.includes(scheme) ? cleaned : undefined;
}

/** The absolute address of a link; undefined for other schemes than http, https, mailto and tel. */
export const safeLink = (address: string, base: string) => withScheme(address, base, LINK_SCHEMES);

export const safePicture = (address: string, base: string) => withScheme(address, base, PICTURE_SCHEMES);
