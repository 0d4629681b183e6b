import type {CmsBannerGroup} from '@/models/promotions';
import {getBannerUri} from '@/utils/images';
import {getPathURL, isValidURL, leadsToShop} from '@/utils/webAddresses';

/** What a tap on a banner opens. */
export enum BannerType {
  /** A page of the web shop, inside the app. */
  StaticBannerInWebview,
  StaticBannerInBrowser,
  /** A campaign, or a screen with an address of its own. */
  BannerWithPageInApp,
}

export interface SliderBanner {
  imageUri?: string;
  link?: string;
  bannerType?: BannerType;
}

/** Path segments of the web shop's static pages. */
const STATIC_BANNER_PAGE_IDENTIFIER = 'pag';
const STATIC_BANNER_SOLUTII_FINANTARE_IDENTIFIER = 'solutii-finantare';

/** The banners of all groups that have a picture for this device. */
export const processImageBanners = (
  groups: readonly Pick<CmsBannerGroup, 'images'>[],
  isTablet = false,
): SliderBanner[] =>
  groups
    .flatMap(({images}) => images ?? [])
    .flatMap(({file_mobile, file_tablet, url_mobile, url}) => {
      const file = isTablet ? file_tablet : file_mobile;
      return file ? [{imageUri: getBannerUri(file), link: url_mobile || url}] : [];
    });

function classify(link: string | undefined): Pick<SliderBanner, 'link' | 'bannerType'> {
  if (!link) {
    return {link, bannerType: BannerType.BannerWithPageInApp};
  }
  const isAddress = isValidURL(link);
  if (isAddress && !leadsToShop(link)) {
    return {link, bannerType: BannerType.StaticBannerInBrowser};
  }
  const segments = link.split(/[?#]/)[0].split('/');
  const isStaticPage =
    segments.includes(STATIC_BANNER_PAGE_IDENTIFIER) ||
    segments.includes(STATIC_BANNER_SOLUTII_FINANTARE_IDENTIFIER);
  return isStaticPage
    ? {link: isAddress ? link : getPathURL(link), bannerType: BannerType.StaticBannerInWebview}
    : {link, bannerType: BannerType.BannerWithPageInApp};
}

/** Adds what each banner opens, and removes banners without a picture. */
export const processBanners = (banners: readonly SliderBanner[]): SliderBanner[] =>
  banners.filter(({imageUri}) => imageUri).map(banner => ({...banner, ...classify(banner.link)}));
