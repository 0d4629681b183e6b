/*
 * Fetches the home page's banners and sorts them by group ID into those for the slider and those
 * for the strip of brands. The prefetch and the fallback to earlier data use the same cache key,
 * so they must keep sharing it.
 */
import {buildSettings} from '@/config/buildSettings';
import {prefetchPublicRequest} from '@/features/requests/prefetchPublicRequest';
import {requestCache} from '@/features/requests/requestCache';
import {publicKey} from '@/features/requests/useRequestKey';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CmsBannerGroup} from '@/models/promotions';

export type BannerImage = NonNullable<CmsBannerGroup['images']>[number];

interface HomeBanners {
  /** For the slider at the top of the page. */
  banners?: CmsBannerGroup[];
  /** For the strip of brands. */
  shops?: BannerImage[];
}

export const BANNERS_KEY = ['home banners'];

/** Groups that the answer lacks stay as they were. */
export async function requestBanners(): Promise<HomeBanners> {
  const {data} = await orvikAxiosInstance.get<{items: CmsBannerGroup[]}>('v2/cms/banners');
  const banners = data.items.filter(({id}) => id === buildSettings.HOMEPAGE_BANNERS_ID);
  const shopGroup = data.items.find(({id}) => id === buildSettings.SHOP_IN_SHOP_BANNERS_ID);
  // Later spreads win over the cached data, and spreading `false` adds nothing. An answer with
  // just the shop group thus replaces `shops` and keeps the cached `banners`, whereas a shop group
  // without images empties `shops`.
  return {
    ...requestCache.getQueryData<HomeBanners>(publicKey(BANNERS_KEY)),
    ...(banners.length > 0 && {banners}),
    ...(shopGroup && {shops: shopGroup.images ?? []}),
  };
}

export const prefetchBanners = () => prefetchPublicRequest(BANNERS_KEY, requestBanners);
