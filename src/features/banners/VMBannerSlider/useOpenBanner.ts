/*
 * Turns a tap on a classified banner into one of three actions: the external opener, the static
 * page screen, or navigation within the app. The in-app branch tries the link as a campaign first
 * and hands whatever isn't one to the general shop link handler.
 */
import {buildSettings} from '@/config/buildSettings';
import {followShopLink} from '@/navigation/inAppLinking';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {openAddress} from '@/platform/links';
import {resetPromotion} from '@/state/promotion/actions';
import {useAppDispatch} from '@/state/storeHooks';
import {capitalizeFirstLetter} from '@/utils/text';
import {getPathURL} from '@/utils/webAddresses';

import {formatStaticUrl, promotionParams} from './promotionPath';
import {BannerType, type SliderBanner} from './sliderBanners';

/** Title of the web shop's pages in the app: the shop's name. */
export const staticPageTitle = ({WEBSITE_CODE: code} = buildSettings) =>
  capitalizeFirstLetter((code ?? '').toLowerCase());

/** Opens a banner's link. */
export function useOpenBanner() {
  const dispatch = useAppDispatch();

  const openInApp = (link: string) => {
    // Removing the shop's origin makes full addresses and bare paths alike: both forms of
    // "/promo/black-friday/tv" give the slug "black-friday" and the level "tv".
    const path = formatStaticUrl(link);
    const campaign = promotionParams(path);
    if (campaign) {
      // Dispatched before navigating, so the store has handled the reset when the campaign screen
      // opens.
      dispatch(resetPromotion());
      navigateTo(ScreenRoutes.PromotionsScreen, campaign);
    } else {
      followShopLink(getPathURL(path));
    }
  };

  return ({link, bannerType}: SliderBanner) => {
    if (!link) {
      return;
    }
    switch (bannerType) {
      case BannerType.StaticBannerInBrowser:
        void openAddress(link);
        break;
      case BannerType.StaticBannerInWebview:
        navigateTo(ScreenRoutes.StaticPageScreen, {title: staticPageTitle(), url: link});
        break;
      // Also takes banners that were never classified, whose type is undefined.
      default:
        openInApp(link);
    }
  };
}
