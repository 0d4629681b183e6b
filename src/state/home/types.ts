import type {ProductListItem} from '@/models/catalogue';
import type {CmsBannerGroup} from '@/models/promotions';

export const GET_FEEDS_DATA_START = 'GET_FEEDS_DATA_START' as const;
export const GET_FEEDS_DATA_SUCCESS = 'GET_FEEDS_DATA_SUCCESS' as const;
export const GET_FEEDS_DATA_FAIL = 'GET_FEEDS_DATA_FAIL' as const;
export const GET_HOME_DATA_START = 'GET_HOME_DATA_START' as const;

export type OffersAnswer = {
  top_offer: ProductListItem[];
  promotions: ProductListItem[];
  top_offer_tabs: {tab_name: string; products: ProductListItem[]}[];
};

export type ProductFeeds = {
  /** Offer tabs. */
  containers: OffersAnswer['top_offer_tabs'];
  discounted: ProductListItem[];
  promoted: ProductListItem[];
  feedLoading: boolean;
};

export type HomeData = {
  title: string;
  description: string;
  identifier: string;
  template: string;
  content: string;
  keywords: string;
  id: number;
  banners: CmsBannerGroup[];
  bannersLoading: boolean;
};
