import {useHomePromotionEvents} from '@/features/banners/VMBannerSlider/useHomePromotionEvents';
import {staticPageTitle} from '@/features/banners/VMBannerSlider/useOpenBanner';
import {followShopLink} from '@/navigation/inAppLinking';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

import {shopBannerTarget} from './shopBannerTarget';

/** The brand banners' name in analytics events. */
export const SHOPS_PROMOTION = 'Homepage Shop-in-Shop banners';

export function useOpenShopBanner() {
  const navigation = useAppNavigation();
  const {reportSelectPromotion} = useHomePromotionEvents();

  return (link: string | undefined, position: number) => {
    const target = shopBannerTarget(link);
    if (!target) {
      return;
    }
    reportSelectPromotion({
      promotion_name: SHOPS_PROMOTION,
      creative_name: target.kind === 'brandPage' ? target.slug : target.url,
      creative_slot: position,
    });
    switch (target.kind) {
      case 'brandPage':
        navigation.navigate(ScreenRoutes.ShopInShopScreen, {slug: target.slug});
        break;
      case 'staticPage':
        navigation.navigate(ScreenRoutes.StaticPageScreen, {title: staticPageTitle(), url: target.url});
        break;
      case 'link':
        followShopLink(target.url);
    }
  };
}
