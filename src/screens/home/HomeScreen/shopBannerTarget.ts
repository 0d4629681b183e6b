import {getPathURL, isUrl, isValidURL} from '@/utils/webAddresses';

export type ShopBannerTarget =
  {kind: 'brandPage'; slug: string} | {kind: 'staticPage'; url: string} | {kind: 'link'; url: string};

const BRAND_PATH = /^\/?shop\//;

/** What a banner of the brand strip leads to; nothing for a link that names no brand and no page. */
export function shopBannerTarget(link: string | undefined): ShopBannerTarget | undefined {
  if (!link) {
    return undefined;
  }
  // A path may end like a web address: "/pag/livrare.html".
  if (isValidURL(link) || (isUrl(link) && !link.startsWith('/'))) {
    return {kind: 'link', url: link};
  }
  if (link.includes('shop/')) {
    const slug = BRAND_PATH.test(link) ? link.replace(BRAND_PATH, '').split('/')[0] : link.split('/').pop();
    return slug ? {kind: 'brandPage', slug} : undefined;
  }
  return link.includes('shop') ? undefined : {kind: 'staticPage', url: getPathURL(link)};
}
