/*
 * Returns the banner groups, with ids from the settings and links built on the shop's base
 * address. Two groups share the homepage id, so a lookup by id has to expect more than one. Links
 * come as full addresses, as paths with or without a leading slash, and once as an empty string,
 * and code that opens them meets each of these forms.
 */
import type {CmsBannerGroup} from '../../../src/models/promotions';
import type {ShopSettings} from '../../core/settings';

/** Below the trade-in screen's title. */
const TRADE_IN_BANNERS = '45';

/**
 * Both files must exist for each name: energie stands for energie_mobil.jpg and
 * energie_tableta.jpg. The shop-in-shop banners don't use this and have a mobile file only.
 */
const picture = (name: string) => ({
  file_mobile: `/media/banners/${name}_mobil.jpg`,
  file_tablet: `/media/banners/${name}_tableta.jpg`,
});

export function bannerGroups(
  {homepageBannersId, shopInShopBannersId}: ShopSettings,
  shop: string,
): CmsBannerGroup[] {
  return [
    {
      id: homepageBannersId,
      images: [
        {...picture('zilele-casei'), url_mobile: `${shop}/promo/zilele-casei`, url: '/promo/zilele-casei/'},
        {...picture('televizoare'), url_mobile: '/tv/cpl/'},
        {...picture('garantie'), url_mobile: '', url: '/pag/garantie'},
      ],
    },
    {
      id: homepageBannersId,
      images: [
        {...picture('lichidare-de-stoc'), url_mobile: `${shop}/promo/lichidare-de-stoc/tv`},
        {...picture('espresso'), url_mobile: '/espressoare/cpl/'},
        {...picture('energie'), url_mobile: 'https://energie.example/eticheta'},
      ],
    },
    {
      id: shopInShopBannersId,
      images: [
        {file_mobile: '/media/banners/shop-apple_patrat.jpg', url_mobile: '/shop/apple'},
        {file_mobile: '/media/banners/shop-frigora_patrat.jpg', url_mobile: '/shop/frigora/frigorifice'},
        {file_mobile: '/media/banners/shop-bauturi_patrat.jpg', url_mobile: 'shop/bauturi'},
        {file_mobile: '/media/banners/shop-garantie_patrat.jpg', url_mobile: 'pag/garantie'},
        {file_mobile: '/media/banners/shop-branduri_patrat.jpg', url_mobile: `${shop}/branduri`},
      ],
    },
    {id: TRADE_IN_BANNERS, images: [{...picture('telefon-vechi'), url_mobile: '/telefoane/cpl/'}]},
  ];
}
