/*
 * Resolves a pressed banner's link, reports the selection and then opens the destination. A link
 * that leads nowhere does neither.
 */
import {openDestination} from '@/navigation/openShopLink';

import {brandOfLink} from './brandOfLink';
import {readBannerLink} from './readBannerLink';
import {useHomePromotionEvents} from './VMBannerSlider/useHomePromotionEvents';

/** The brand banners' name in analytics events. */
export const SHOPS_PROMOTION = 'Homepage Shop-in-Shop banners';

/** Opens a banner of the strip of brands. */
export function useOpenSiSBanner() {
  const {reportSelectPromotion} = useHomePromotionEvents();

  return (link = '', position: number) => {
    const brand = brandOfLink(link);
    // A recognised brand replaces the whole link: for the brand `acme`, `/shop/acme` is read
    // instead.
    const destination = readBannerLink(brand ? `/shop/${brand}` : link);
    if (!destination) {
      return;
    }
    reportSelectPromotion({
      promotion_name: SHOPS_PROMOTION,
      creative_name: brand ?? (destination.kind === 'page' ? destination.address : link),
      creative_slot: position,
    });
    openDestination(destination);
  };
}
