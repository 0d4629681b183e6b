import type {Route} from '@react-navigation/native';

import {getPathURL} from '@/utils/webAddresses';

export type OpenedPage = {url?: string; title?: string; injectedJavascript?: string};

/**
 * The web page that a screen was opened with. Of a link only the path counts, on the shop's own address: whoever wrote
 * it may have put parameters of the screen into its query.
 */
export function openedPage({
  path,
  params,
}: Pick<Route<string, OpenedPage | undefined>, 'path' | 'params'>): OpenedPage {
  return path ? {url: getPathURL(path)} : {...params, url: params?.url?.trim()};
}
