import type {
  CmsBannerGroup,
  PromotionCampaignData,
  PromotionCategory,
  PromotionFilterGroup,
  PromotionProduct,
} from '@/models/promotions';

import {type Form, id, listOf, optional, recordOf, recordsOf, text} from './forms';

const banners = recordOf<CmsBannerGroup>({
  id: value => String(id(value)),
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
  options: listOf(recordOf({slug: text, label: text})),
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
  labels: optional(listOf(recordOf({title: text}))),
});

const campaign = recordOf<PromotionCampaignData>({
  campaign: value =>
    optional(
      recordOf<NonNullable<PromotionCampaignData['campaign']>>({
        slug: text,
        name: text,
        properties: optional(recordOf({})),
      }),
    )(value) ?? null,
  category: value => optional(category)(value) ?? null,
  products: recordsOf(product),
  tree: listOf(category),
});

export const promotionAnswers = {
  'GET v2/cms/banners': recordOf<{items: CmsBannerGroup[]}>({items: listOf(banners)}),
  'GET v2/cms/banners/*': banners,
  'GET promo/campaign/**': campaign,
};
