import type {ShopInShopBanner} from '@/models/promotions';

/** Only the first banner in a place is shown, except at the top of a brand's page. */
export const bannerAt = (position: ShopInShopBanner['position'], banners: readonly ShopInShopBanner[] = []) =>
  banners.find(banner => banner.position === position);
