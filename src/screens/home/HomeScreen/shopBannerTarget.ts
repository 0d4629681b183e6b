import {getPathURL, isValidURL} from '@/utils/webAddresses';

export type ShopBannerTarget =
  {kind: 'brandPage'; slug: string} | {kind: 'staticPage'; url: string} | {kind: 'link'; url: string};

const BRAND_PATH = /^\/?shop\//;

/** What a brand banner's link opens. Undefined when it contains neither a brand nor a page. */
export function shopBannerTarget(link: string | undefined): ShopBannerTarget | undefined {
  if (!link) {
    return undefined;
  }
  // Not `isUrl`, which takes the path "pag/livrare.html" for a web address.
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
