import {buildSettings} from '@/config/buildSettings';

const HOLDS_ADDRESS = /[-\w@:%.+~#=]{2,256}\.[a-z]{2,6}(?!\w)/;
const ABSOLUTE_ADDRESS = /^(?:\w+:)?\/\/(?:[^\s.]+\.\S{2}|localhost)\S*$/;

/** Address of a page of the web shop; the path begins with "/". */
export const getPageURL = (path: string): string => `${buildSettings.BASE_URL}${path}`;

/** The same of a path that may lack the "/" at its beginning. */
export const getPathURL = (path: string): string => getPageURL(path.startsWith('/') ? path : `/${path}`);

/** Whether a link leads to the web shop: a path does, another address only when it has the shop's origin. */
export function leadsToShop(link: string): boolean {
  try {
    return new URL(link, buildSettings.BASE_URL).origin === new URL(buildSettings.BASE_URL).origin;
  } catch {
    return false;
  }
}

/** Whether the text holds a web address, and so is no path of the web shop. */
export const isUrl = (text: string | null | undefined): boolean =>
  typeof text === 'string' && HOLDS_ADDRESS.test(text);

/** Whether the whole text is an absolute address. */
export const isValidURL = (text: string | null | undefined): boolean =>
  typeof text === 'string' && ABSOLUTE_ADDRESS.test(text);
