import {Platform} from 'react-native';

import {matchPath} from '@/navigation/matchPath';
import {openAddress} from '@/platform/links';
import {isShopAddress} from '@/utils/webAddresses';

import {shopPathOf} from './LinkingConfig';

/**
 * Phones hand the app all of the shop's addresses, also those of pages that only a browser can show, such as a PDF from
 * an e-mail. Opens such a page, and answers whether it was one.
 */
export function openBrowserPage(url: string): boolean {
  const path = Platform.OS !== 'web' && isShopAddress(url) ? shopPathOf(url) : undefined;
  const isForBrowser = path !== undefined && matchPath(path.split('?')[0])?.target.pattern === '*';
  if (isForBrowser) {
    void openAddress(url);
  }
  return isForBrowser;
}
