import {Platform} from 'react-native';

import {openAddress} from '@/platform/links';
import {isShopAddress} from '@/utils/webAddresses';

import {shopPathOf} from './LinkingConfig';

const FILE = /\.(?:pdf|docx?|xlsx?|csv|zip|jpe?g|png|gif|webp|mp4)$/i;

/**
 * Phones hand the app all of the shop's addresses, also those of files that only a browser can show, such as a PDF from
 * an e-mail. Opens such a file, and answers whether it was one.
 */
export function openBrowserPage(url: string): boolean {
  const path = Platform.OS !== 'web' && isShopAddress(url) ? shopPathOf(url) : undefined;
  const isForBrowser = path !== undefined && FILE.test(path.split('?')[0]);
  if (isForBrowser) {
    void openAddress(url);
  }
  return isForBrowser;
}
