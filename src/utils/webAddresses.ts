import {buildSettings} from '@/config/buildSettings';

const HOLDS_ADDRESS = /[-\w@:%.+~#=]{2,256}\.[a-z]{2,6}(?!\w)/;
const ABSOLUTE_ADDRESS = /^(?:\w+:)?\/\/(?:[^\s.]+\.\S{2}|localhost)\S*$/;

/** The address of a web shop page. The path must start with "/". */
export const getPageURL = (path: string): string => `${buildSettings.BASE_URL}${path}`;

/** The same for paths that may not start with "/". */
export const getPathURL = (path: string): string => getPageURL(path.startsWith('/') ? path : `/${path}`);

/** The parts of an address; nothing for one that can't be, such as one with a blank in its host. */
export function readAddress(address: string, base?: string): URL | undefined {
  try {
    return new URL(address, base);
  } catch {
    return undefined;
  }
}

const hostOf = (address: string) => /^https?:\/\/([^/?#\\@]+)(?:[/?#]|$)/i.exec(address)?.[1].toLowerCase();

const SHOP_HOSTS = [
  hostOf(buildSettings.BASE_URL),
  buildSettings.DOMAIN_BASE_URL,
  buildSettings.SECOND_DOMAIN_BASE_URL,
].filter((host): host is string => !!host);

/** Whether an address is on one of the shop's domains. False for "https://velmar.example@evil.example". */
export function isShopAddress(address: string): boolean {
  const host = hostOf(address);
  return !!host && SHOP_HOSTS.some(shopHost => host === shopHost || host.endsWith(`.${shopHost}`));
}

const SITES = SHOP_HOSTS.flatMap(host => [host, `www.${host}`]);

/** Whether an address belongs to the web shop itself. Its subdomains may be other websites. */
export const isShopPage = ({protocol, host}: URL): boolean =>
  /^https?:$/.test(protocol) && SITES.includes(host);

/** Whether a text contains a web address. */
export const isUrl = (text: string | null | undefined): boolean =>
  typeof text === 'string' && HOLDS_ADDRESS.test(text);

/** Whether a text is an absolute address. */
export const isValidURL = (text: string | null | undefined): boolean =>
  typeof text === 'string' && ABSOLUTE_ADDRESS.test(text);

const FIRST_NUMBER = '(?:22[0-3]|2[01]\\d|1\\d\\d|[1-9]\\d?)';
const NUMBER = '(?:25[0-5]|2[0-4]\\d|1\\d\\d|[1-9]?\\d)';
const LAST_NUMBER = '(?:25[0-4]|2[0-4]\\d|1\\d\\d|[1-9]\\d?)';
const PRIVATE_NETWORK = '(?:10|127|169\\.254|192\\.168|172\\.(?:1[6-9]|2\\d|3[01]))\\.';
const PUBLIC_IP = `(?!${PRIVATE_NETWORK})${FIRST_NUMBER}(?:\\.${NUMBER}){2}\\.${LAST_NUMBER}`;

const LETTER = '[a-z\\u00a1-\\uffff]';
const LETTER_OR_DIGIT = '[a-z\\d\\u00a1-\\uffff]';
const LABEL = `${LETTER_OR_DIGIT}(?:[a-z\\d\\u00a1-\\uffff_-]{0,62}${LETTER_OR_DIGIT})?`;
const HOST_NAME = `(?:${LABEL}\\.)+${LETTER}{2,}\\.?`;

const USER = '(?:\\S+@)?';
const PUBLIC_ADDRESS = new RegExp(
  `^(?:(?:https?|ftp):)?//${USER}(?:${PUBLIC_IP}|${HOST_NAME})(?::\\d{2,5})?(?:[/?#]\\S*)?$`,
);

/** Whether a text is an address that everybody can open: one of a private network or without a domain isn't. */
export const isPublicAddress = (text: string): boolean => PUBLIC_ADDRESS.test(text.toLowerCase());
