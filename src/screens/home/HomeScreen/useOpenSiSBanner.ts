import {readBannerLink} from '@/features/banners/readBannerLink';
import {useHomePromotionEvents} from '@/features/banners/VMBannerSlider/useHomePromotionEvents';
import {openDestination} from '@/navigation/openShopLink';

/** The brand banners' name in analytics events. */
export const SHOPS_PROMOTION = 'Homepage Shop-in-Shop banners';

/** Opens a banner of the strip of brands. */
export function useOpenSiSBanner() {
  const {reportSelectPromotion} = useHomePromotionEvents();

  return (link: string | undefined, position: number) => {
    const destination = readBannerLink(link);
    if (!destination) {
      return;
    }
    const {slug, mainSlug} = (destination.kind === 'screen' && destination.link.params) || {};
    const brand = slug ?? mainSlug;
    reportSelectPromotion({
      promotion_name: SHOPS_PROMOTION,
      creative_name: brand ?? (destination.kind === 'page' ? destination.address : link),
      creative_slot: position,
    });
    openDestination(destination);
  };
}
