/*
 * Requests the banners and the strip of shops under one key and hands them on in the form that the
 * page draws. One answer feeds both lists, so they share the loading state and `reloadBanners`.
 * Each answer also has its images reported to analytics as viewed, with their position in the list
 * as the slot.
 */
import {useEffect, useEffectEvent} from 'react';

import {buildSettings} from '@/config/buildSettings';
import {useRequest} from '@/features/requests/useRequest';
import {useTheme} from '@/theme/useTheme';

import {type BannerImage, BANNERS_KEY, requestBanners} from './bannersRequest';
import {SHOPS_PROMOTION} from './useOpenSiSBanner';
import {processImageBanners} from './VMBannerSlider/sliderBanners';
import {HOME_PAGE_PROMOTION, useHomePromotionEvents} from './VMBannerSlider/useHomePromotionEvents';

const FRESH_FOR = 60_000; // ms

/** The banners at the top of the page and the strip of brands, which come in one answer. */
export function useHomeBanners() {
  const {isTablet} = useTheme();
  const {reportViewPromotion} = useHomePromotionEvents();
  const {data, answeredAt, isLoading, reload} = useRequest(BANNERS_KEY, requestBanners, {
    isPublic: true,
    freshFor: FRESH_FOR,
  });
  const {banners = [], shops = []} = data ?? {};

  const reportImages = (images: BannerImage[] = [], promotion: string) =>
    images.forEach(({url}, position) =>
      reportViewPromotion({promotion_name: promotion, creative_name: url, creative_slot: position}),
    );
  const reportViews = useEffectEvent(() => {
    reportImages(shops, SHOPS_PROMOTION);
    reportImages(banners[0]?.images, HOME_PAGE_PROMOTION);
  });
  // It also runs on mount, when there may be no answer yet: `shops` is then empty and the missing
  // images fall back to `[]`, so nothing is reported.
  useEffect(() => reportViews(), [answeredAt]);

  return {
    banners: processImageBanners(banners, isTablet),
    areBannersLoading: isLoading && buildSettings.HOMEPAGE_BANNERS_ID !== '',
    shops,
    areShopsLoading: isLoading && buildSettings.SHOP_IN_SHOP_BANNERS_ID !== '',
    reloadBanners: reload,
  };
}
