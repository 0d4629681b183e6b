import {getPathURL, isValidURL} from '@/utils/webAddresses';

export type ShopBannerTarget =
  {kind: 'brandPage'; slug: string} | {kind: 'staticPage'; url: string} | {kind: 'link'; url: string};

const BRAND_PATH = /^\/?shop\//;

/** What a banner of the brand strip leads to; nothing for a link that names no brand and no page. */
export function shopBannerTarget(link: string | undefined): ShopBannerTarget | undefined {
  if (!link) {
    return undefined;
  }
  // Not `isUrl`: a path may hold what looks like a web address, "pag/livrare.html".
  if (isValidURL(link)) {
    return {kind: 'link', url: link};
  }
  const [path] = link.split(/[?#]/);
  if (path.includes('shop/')) {
    const slug = BRAND_PATH.test(path) ? path.replace(BRAND_PATH, '').split('/')[0] : path.split('/').pop();
    return slug ? {kind: 'brandPage', slug} : undefined;
  }
  return path.includes('shop') ? undefined : {kind: 'staticPage', url: getPathURL(link)};
}
