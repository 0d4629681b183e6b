import {OWN_SELLER_ID} from '@/config/buildSettings';
import {brandWord} from '@/i18n/editionWords';
import type {Breadcrumb, ComparedProduct, ProductListItem} from '@/models/catalogue';
import type {LoanSimulationOffers, OneyPlan} from '@/models/payments';
import type {
  BundleMember,
  BundlesData,
  CatalogProduct,
  CrossSellTab,
  DeliveryEstimate,
  ProductBenefit,
  ProductOffer,
  ResealedOffer,
  ServiceLinks,
  ServiceRecord,
  ShippingTax,
} from '@/models/product';
import type {ReviewsSummary} from '@/models/reviews';

import {attributeGroups, breadcrumbs, listedProduct, productCodes} from './catalogue';
import {flag, type Form, id, listOf, number, optional, recordOf, recordsOf, text, withDefault} from './forms';
import {reviewsSummary} from './reviews';

const benefit = recordOf<ProductBenefit>({
  title: text,
  seller_ids: optional(listOf(number)),
  content: optional(recordsOf(recordOf<{content: string}>({content: text}))),
});

/** An offer without a seller is the shop's own. */
const offer = recordOf<ProductOffer>({
  seller: withDefault(recordOf({id: optional(number), name: text}), {id: OWN_SELLER_ID, name: brandWord}),
  price: recordOf({}),
  stock: withDefault(
    recordOf({
      status: optional(number),
      stock_type: optional(number),
      available_in_store: optional(number),
    }),
    {},
  ),
  zivuzer_options: optional(listOf(recordOf({id, guid: text, name: text, fiscal_currency: text}))),
});

/** Services by their kind, in the order in which they are shown. */
const services: Form<ServiceLinks> = recordsOf(listOf(value => service(value)));

const service: Form<ServiceRecord> = recordOf<ServiceRecord>({
  sku: id,
  name: text,
  url_key: text,
  product_links: optional(services),
  add_to_cart_available_links: optional(services),
  waste_types: optional(recordsOf(text)),
});

const resealedOffer = recordOf<ResealedOffer>({
  sku: id,
  resealed_code: id,
  price: recordOf({}),
  stock: recordOf({
    status: optional(number),
    available_in_store: optional(number),
    store_availability_location: recordOf({
      id: optional(number),
      name: text,
      address: text,
      region_name: text,
    }),
  }),
  resealed_reasons: optional(listOf(text)),
});

const product = recordOf<CatalogProduct>({
  sku: id,
  name: text,
  url_key: text,
  type_id: text,
  ...productCodes,
  mainOffer: optional(number),
  gallery: optional(listOf(recordOf({file: id}))),
  offers: optional(listOf(offer)),
  configurable_options: optional(
    listOf(
      recordOf({
        label: text,
        attribute_code: text,
        values: listOf(recordOf({sku: id, label: text, available: flag})),
      }),
    ),
  ),
  product_links: optional(services),
  label_actions_serialized: optional(listOf(benefit)),
  resealed: optional(listOf(resealedOffer)),
  resealed_label: optional(benefit),
  in_special_campaign_sellers: optional(listOf(number)),
  info: optional(recordOf({groups: attributeGroups})),
});

type ProductAnswer = {product: CatalogProduct; breadcrumbs?: Breadcrumb[]; reviews_summary: ReviewsSummary};

const specifications = recordOf<Pick<ComparedProduct, 'info'>>({
  info: withDefault(recordOf({groups: attributeGroups}), {groups: []}),
});

const comparison = recordOf<{products: ComparedProduct[]}>({
  products: listOf(value => ({...listedProduct(value), info: specifications(value).info})),
});

const accessories = listOf(recordOf<CrossSellTab>({title: text, products: listOf(listedProduct)}));

type Recommendations = {
  cross_sell_tabs: CrossSellTab[];
  up_sell: ProductListItem[];
  also_bought: ProductListItem[];
  bought_together: ProductListItem[];
};

const bundleMember = recordOf<BundleMember>({sku: id, name: text});

const bundles = recordOf<BundlesData>({
  product: bundleMember,
  bundles: listOf(recordOf({products: listOf(bundleMember)})),
});

const loanOffers = recordOf<LoanSimulationOffers>({
  fintara: optional(listOf(recordOf({is_promo: flag}))),
  oney_facilypay: optional(
    listOf(
      recordOf<OneyPlan>({
        code: text,
        label: text as Form<OneyPlan['label']>,
        loan_simulation: optional(recordOf({installments: listOf(recordOf({}))})),
      }),
    ),
  ),
});

export const productAnswers = {
  'GET catalog/product/*': recordOf<ProductAnswer>({
    product,
    breadcrumbs: optional(breadcrumbs),
    reviews_summary: withDefault(reviewsSummary, {items: []}),
  }),
  'GET catalog/product/compare': comparison,
  'GET catalog/product/compare/*': comparison,
  'GET v1/bundles/*': recordOf<{data: BundlesData}>({data: bundles}),
  'GET payment/simulate-loan': recordOf<{data: LoanSimulationOffers}>({data: loanOffers}),
  'GET delivery/estimate/*': recordOf<{estimated_delivery: Record<string, DeliveryEstimate>}>({
    estimated_delivery: recordsOf(
      recordOf<DeliveryEstimate>({estimated_delivery: text, estimated_delivery_days: text}),
    ),
  }),
  'GET checkout/product/*/shipping-tax': recordOf<ShippingTax>({
    tax_total: optional(number),
    has_freeshipping_promo: flag,
    sgr_tax: optional(recordOf({})),
  }),
  'GET cross-sell/*': recordOf<{data?: {cross_sell_tabs?: CrossSellTab[]}}>({
    data: optional(recordOf({cross_sell_tabs: optional(accessories)})),
  }),
  'GET v2/recommendations/*': recordOf<{data: Recommendations}>({
    data: recordOf({
      cross_sell_tabs: accessories,
      up_sell: listOf(listedProduct),
      also_bought: listOf(listedProduct),
      bought_together: listOf(listedProduct),
    }),
  }),
};
