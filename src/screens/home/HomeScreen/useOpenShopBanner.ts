/*
 * Gives the handler for a press on a brand banner. A link without a destination ends the press
 * there, with neither a report nor a navigation.
 */
import {useHomePromotionEvents} from '@/features/banners/VMBannerSlider/useHomePromotionEvents';
import {openDestination, readShopLink} from '@/navigation/openShopLink';

/** The brand banners' name in analytics events. */
export const SHOPS_PROMOTION = 'Homepage Shop-in-Shop banners';

export function useOpenShopBanner() {
  const {reportSelectPromotion} = useHomePromotionEvents();

  return (link: string | undefined, position: number) => {
    const destination = readShopLink(link);
    if (!destination) {
      return;
    }
    // The report prefers this slug, then the address of a page, then the link itself.
    const brand = destination.kind === 'screen' ? destination.link.params?.slug : undefined;
    reportSelectPromotion({
      promotion_name: SHOPS_PROMOTION,
      creative_name: brand ?? (destination.kind === 'page' ? destination.address : link),
      creative_slot: position,
    });
    openDestination(destination);
  };
}
