import type {Route} from '@react-navigation/native';

import {getPathURL} from '@/utils/webAddresses';

type OpenedPage = {url?: string; title?: string; injectedJavascript?: string};

type PageRoute = Pick<Route<string, OpenedPage | undefined>, 'path' | 'params'>;

/** The path of the link that opened a screen. Its query may hold anything, also parameters of the screen. */
export const linkPathOf = ({path}: PageRoute) => path?.split(/[?#]/)[0];

/** The web page that a screen was opened with: of a link only the path counts, on the shop's own address. */
export function openedPage(route: PageRoute): OpenedPage {
  const path = linkPathOf(route);
  return path ? {url: getPathURL(path)} : {...route.params, url: route.params?.url?.trim()};
}

/** Whether it is the shop's page that pays an order again, to which an e-mail leads. */
export const paysAgain = ({url}: OpenedPage): boolean => Boolean(url?.includes('plateste-comanda'));
