import {buildSettings} from '@/config/buildSettings';

const HOLDS_ADDRESS = /[-\w@:%.+~#=]{2,256}\.[a-z]{2,6}(?!\w)/;
const ABSOLUTE_ADDRESS = /^(?:\w+:)?\/\/(?:[^\s.]+\.\S{2}|localhost)\S*$/;

/** Address of a page of the web shop; the path begins with "/". */
export const getPageURL = (path: string): string => `${buildSettings.BASE_URL}${path}`;

/** The same of a path that may lack the "/" at its beginning. */
export const getPathURL = (path: string): string => getPageURL(path.startsWith('/') ? path : `/${path}`);

/** The parts of an address; nothing for one that can't be, such as one with a blank in its host. */
export function readAddress(address: string, base?: string): URL | undefined {
  try {
    return new URL(address, base);
  } catch {
    return undefined;
  }
}

/** Whether a link leads to a page of the web shop: a path does, an address only with the web shop's own origin. */
export const leadsToShop = (link: string): boolean =>
  readAddress(link, buildSettings.BASE_URL)?.origin === new URL(buildSettings.BASE_URL).origin;

const hostOf = (address: string) => /^https?:\/\/([^/?#\\@]+)(?:[/?#]|$)/i.exec(address)?.[1].toLowerCase();

const SHOP_HOSTS = [
  hostOf(buildSettings.BASE_URL),
  buildSettings.DOMAIN_BASE_URL,
  buildSettings.SECOND_DOMAIN_BASE_URL,
].filter(host => host !== undefined && host !== '');

/** Whether an address lies on the shop's own domains. One that hides its host behind a user name does not. */
export function isShopAddress(address: string): boolean {
  const host = hostOf(address);
  return !!host && SHOP_HOSTS.some(shopHost => host === shopHost || host.endsWith(`.${shopHost}`));
}

/** Whether the text holds a web address, and so is no path of the web shop. */
export const isUrl = (text: string | null | undefined): boolean =>
  typeof text === 'string' && HOLDS_ADDRESS.test(text);

/** Whether the whole text is an absolute address. */
export const isValidURL = (text: string | null | undefined): boolean =>
  typeof text === 'string' && ABSOLUTE_ADDRESS.test(text);
