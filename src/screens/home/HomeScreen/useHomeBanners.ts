import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {processImageBanners} from '@/features/banners/VMBannerSlider/sliderBanners';
import {
  HOME_PAGE_PROMOTION,
  useHomePromotionEvents,
} from '@/features/banners/VMBannerSlider/useHomePromotionEvents';
import {buildSettings} from '@/config/buildSettings';
import type {CmsBannerGroup} from '@/models/promotions';
import {useTheme} from '@/theme/useTheme';

import {bannersReadAhead, requestBanners} from './bannersRequest';
import {SHOPS_PROMOTION} from './useOpenShopBanner';

export type BannerImage = NonNullable<CmsBannerGroup['images']>[number];

const {HOMEPAGE_BANNERS_ID, SHOP_IN_SHOP_BANNERS_ID} = buildSettings;

interface Blocks {
  banners?: CmsBannerGroup[];
  shops?: BannerImage[];
}

/** What an answer holds for the page. A block that it lacks is left out and stays as it was. */
function blocksIn(groups: CmsBannerGroup[]): Blocks {
  const banners = groups.filter(({id}) => id === HOMEPAGE_BANNERS_ID);
  const shopGroup = groups.find(({id}) => id === SHOP_IN_SHOP_BANNERS_ID);
  return {...(banners.length > 0 && {banners}), ...(shopGroup && {shops: shopGroup.images ?? []})};
}

/** The banners at the top of the page and the strip of brands, which come in one answer. */
export function useHomeBanners() {
  const {isTablet} = useTheme();
  const {reportViewPromotion} = useHomePromotionEvents();
  const [readAhead] = useState(bannersReadAhead);
  const [blocks, setBlocks] = useState<Blocks>(() => blocksIn(readAhead ?? []));
  const [isLoading, setIsLoading] = useState(!readAhead);
  const lastRequest = useRef(0);

  const reportViews = (images: BannerImage[], promotion: string) =>
    images.forEach(({url}, position) =>
      reportViewPromotion({promotion_name: promotion, creative_name: url, creative_slot: position}),
    );

  const show = (groups: CmsBannerGroup[]) => {
    const answered = blocksIn(groups);
    if (groups !== readAhead) {
      setBlocks(shown => ({...shown, ...answered}));
    }
    reportViews(answered.shops ?? [], SHOPS_PROMOTION);
    reportViews(answered.banners?.[0].images ?? [], HOME_PAGE_PROMOTION);
  };

  /** What is shown stays until an answer replaces it. */
  const loadBanners = () => {
    const request = ++lastRequest.current;
    const isLatest = () => request === lastRequest.current;
    requestBanners()
      .then(
        groups => groups && isLatest() && show(groups),
        () => undefined,
      )
      .finally(() => isLatest() && setIsLoading(false));
  };

  const loadFirst = useEffectEvent(() => loadBanners());
  useEffect(() => loadFirst(), []);

  return {
    banners: processImageBanners(blocks.banners ?? [], isTablet),
    areBannersLoading: isLoading && HOMEPAGE_BANNERS_ID !== '',
    shops: blocks.shops ?? [],
    areShopsLoading: isLoading && SHOP_IN_SHOP_BANNERS_ID !== '',
    loadBanners,
  };
}
