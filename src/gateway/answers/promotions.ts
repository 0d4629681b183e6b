import type {
  BuyBackInfo,
  CmsBannerGroup,
  PromotionCampaignData,
  PromotionCategory,
  PromotionFilterGroup,
  PromotionProduct,
  ShopInShopBanner,
  ShopInShopCategoryNode,
  ShopInShopCategoryPage,
  ShopInShopMenuItem,
  ShopInShopPage,
} from '@/models/promotions';

import {listedProduct, productCodes} from './catalogue';
import {flag, type Form, id, listOf, number, optional, recordOf, recordsOf, text, withDefault} from './forms';

const banners = recordOf<CmsBannerGroup>({
  id: text,
  images: optional(
    listOf(
      recordOf({
        file_mobile: optional(text),
        file_tablet: optional(text),
        url_mobile: optional(text),
        url: optional(text),
      }),
    ),
  ),
});

const filterGroup = recordOf<PromotionFilterGroup>({
  label: text,
  slug: text,
  attribute_code: text,
  options: listOf(recordOf({slug: text, label: text, is_selected: optional(flag)})),
});

const category: Form<PromotionCategory> = recordOf<PromotionCategory>({
  name: text,
  slug: text,
  product_ids: optional(listOf(id)),
  // Undefined for a category that hasn't been loaded.
  subcategories: optional(listOf(value => category(value))),
  filters: optional(listOf(filterGroup)),
  properties: optional(recordOf({})),
});

const product = recordOf<PromotionProduct>({
  sku: id,
  name: text,
  ...productCodes,
  display_type: optional(number),
  price_seller_id: optional(number),
  labels: optional(listOf(recordOf({title: text}))),
});

const campaign = recordOf<PromotionCampaignData>({
  campaign: withDefault<PromotionCampaignData['campaign']>(
    recordOf<NonNullable<PromotionCampaignData['campaign']>>({
      slug: text,
      name: text,
      display_type: optional(number),
      mobile_takeover: optional(flag),
      is_teaser: optional(number),
      properties: optional(recordOf({})),
    }),
    null,
  ),
  category: withDefault<PromotionCategory | null>(category, null),
  products: recordsOf(product),
  tree: listOf(category),
});

const brandMenu = optional(listOf(recordOf<ShopInShopMenuItem>({name: text, url: text})));

const brandBanners = optional(
  listOf(recordOf<ShopInShopBanner>({url: text, images: recordOf({mobile: text})})),
);

const brandCategory: Form<ShopInShopCategoryNode> = recordOf<ShopInShopCategoryNode>({
  name: text,
  slug: text,
  image: text,
  use_anchors: flag,
  disabled: flag,
  children: optional(listOf(value => brandCategory(value))),
  banners: brandBanners,
});

const brandPage = recordOf<ShopInShopPage>({
  name: text,
  slug: text,
  menu: brandMenu,
  banners: brandBanners,
  categories: optional(listOf(brandCategory)),
  weekly_deal_products: optional(listOf(listedProduct)),
  recommended_products: optional(listOf(listedProduct)),
});

const brandCategoryPage = recordOf<ShopInShopCategoryPage>({
  menu: brandMenu,
  category: recordOf<ShopInShopCategoryPage['category']>({
    name: text,
    banners: brandBanners,
    children: optional(listOf(brandCategory)),
  }),
  recommended_products: optional(listOf(listedProduct)),
});

type TradeInDevice = BuyBackInfo['devices'][number];

/** An offer may leave out the price of a condition. */
const price = optional(number);

/** Sent back with the shopper's answers, as it came. */
const sentBack = withDefault<string>(id, '');

const tradeIn = recordOf<BuyBackInfo>({
  reference_number: sentBack,
  devices: listOf(
    recordOf<TradeInDevice>({
      make: text,
      model: text,
      memory: sentBack,
      offers: listOf(
        recordOf<TradeInDevice['offers'][number]>({
          grades: recordOf({A: price, B: price, C: price, D: price}),
        }),
      ),
    }),
  ),
  questions: listOf(
    recordOf<BuyBackInfo['questions'][number]>({
      question_id: id,
      question_text: text,
      options: listOf(recordOf({option: text})),
    }),
  ),
});

export const promotionAnswers = {
  'GET v2/cms/banners': recordOf<{items: CmsBannerGroup[]}>({items: listOf(banners)}),
  'GET v2/cms/banners/*': banners,
  'GET promo/campaign/**': campaign,
  'GET cms/shop_in_shop/*': brandPage,
  'GET cms/shop_in_shop/*/category/**': brandCategoryPage,
  'GET reriduzodevodudo/remote-tradein/get-data': tradeIn,
};
