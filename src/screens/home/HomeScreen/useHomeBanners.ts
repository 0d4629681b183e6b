import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {processImageBanners, type SliderBanner} from '@/components/VMBannerSlider/sliderBanners';
import {
  HOME_PAGE_PROMOTION,
  useHomePromotionEvents,
} from '@/components/VMBannerSlider/useHomePromotionEvents';
import {buildSettings} from '@/config/buildSettings';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CmsBannerGroup} from '@/models/promotions';
import {useTheme} from '@/theme/useTheme';

import {SHOPS_PROMOTION} from './useOpenShopBanner';

export type BannerImage = NonNullable<CmsBannerGroup['images']>[number];

const {HOMEPAGE_BANNERS_ID, SHOP_IN_SHOP_BANNERS_ID} = buildSettings;

/** The banners at the top of the page and the strip of brands, which come in one answer. */
export function useHomeBanners() {
  const {isTablet} = useTheme();
  const {reportViewPromotion} = useHomePromotionEvents();
  const [banners, setBanners] = useState<SliderBanner[]>([]);
  const [shops, setShops] = useState<BannerImage[]>([]);
  const [isLoading, setIsLoading] = useState(true);
  const lastRequest = useRef(0);

  const reportViews = (images: BannerImage[], promotion: string) =>
    images.forEach(({url}, position) =>
      reportViewPromotion({promotion_name: promotion, creative_name: url, creative_slot: position}),
    );

  const show = (groups: CmsBannerGroup[]) => {
    const shopGroup = groups.find(({id}) => id === SHOP_IN_SHOP_BANNERS_ID);
    if (shopGroup) {
      const images = shopGroup.images ?? [];
      setShops(images);
      reportViews(images, SHOPS_PROMOTION);
    }
    const homeGroups = groups.filter(({id}) => id === HOMEPAGE_BANNERS_ID);
    if (homeGroups.length > 0) {
      setBanners(processImageBanners(homeGroups, isTablet));
      reportViews(homeGroups[0].images ?? [], HOME_PAGE_PROMOTION);
    }
  };

  /** What is shown stays until an answer replaces it. */
  const loadBanners = () => {
    const request = ++lastRequest.current;
    const isLatest = () => request === lastRequest.current;
    orvikAxiosInstance
      .get<{items?: CmsBannerGroup[]}>('v2/cms/banners')
      .then(
        ({data}) => isLatest() && Array.isArray(data?.items) && show(data.items),
        () => undefined,
      )
      .finally(() => isLatest() && setIsLoading(false));
  };

  const loadFirst = useEffectEvent(() => loadBanners());
  useEffect(() => loadFirst(), []);

  return {
    banners,
    areBannersLoading: isLoading && HOMEPAGE_BANNERS_ID !== '',
    shops,
    areShopsLoading: isLoading && SHOP_IN_SHOP_BANNERS_ID !== '',
    loadBanners,
  };
}
