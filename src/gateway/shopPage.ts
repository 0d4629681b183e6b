import {getPageURL} from '@/utils/webAddresses';

/** Tells the web shop to leave out its header, menus and footer. */
const IN_APP_HEADERS = {'X-Window-Location': 'mobileWebview'} as const;

/** The HTML of a page of the web shop; the path begins with "/". */
export async function requestShopPage(path: string): Promise<string> {
  const answer = await fetch(getPageURL(path), {headers: IN_APP_HEADERS});
  if (!answer.ok) {
    throw new Error(`The shop's page ${path} answers ${answer.status}`);
  }
  return answer.text();
}
