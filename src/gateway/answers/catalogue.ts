import type {
  Breadcrumb,
  BrandCategory,
  CatalogBrand,
  CatalogCategory,
  CompareEntry,
  LayeredNavigationGroup,
  ListingMeta,
  ListingResponse,
  ProductAttributeGroup,
  ProductLabel,
  ProductListItem,
  ResealedCatalogPage,
  ResealedCategoryNode,
  SearchSuggestions,
  Seller,
  SellerCategory,
} from '@/models/catalogue';

import {flag, type Form, id, listOf, number, optional, recordOf, text, withDefault} from './forms';

const label = recordOf<ProductLabel>({title: text});

/** What rules compare, of a product wherever it is shown. */
export const productCodes = {
  attribute_set_id: optional(number),
  is_eol: optional(number),
  pickup_is_in_stock: optional(number),
  stock_status: optional(number),
  stock_type: optional(number),
  visibility: optional(number),
};

/** A product as listings, sliders and the favourites show it. */
export const listedProduct = recordOf<ProductListItem>({
  sku: id,
  name: text,
  image: text,
  type_id: text,
  labels: optional(listOf(label)),
  label_actions_serialized: optional(listOf(label)),
  resealed_label: optional(label),
  ...productCodes,
  status: optional(number),
  stockStatus: optional(number),
  resealed_count: optional(number),
  in_special_campaign: optional(number),
  price_seller_id: optional(number),
  seller_ids: optional(listOf(number)),
  variations_info: optional(recordOf({})),
  offers: optional(listOf(recordOf({stock: withDefault(recordOf({status: optional(number)}), {status: 0})}))),
  breadcrumbs: optional(listOf(recordOf({name: text}))),
});

export const breadcrumbs = listOf(recordOf<Breadcrumb>({url_key: text, name: text}));

export const attributeGroups = listOf(
  recordOf<ProductAttributeGroup>({
    name: text,
    attributes: listOf(recordOf({label: text, value: optional(text) as Form<string | null>})),
  }),
);

export const comparedEntry = recordOf<CompareEntry>({sku: id, small_image: text});

const category: Form<CatalogCategory> = recordOf<CatalogCategory>({
  url_key: id,
  name: text,
  subcategories: optional(listOf(value => category(value))),
});

const filterGroup = recordOf<LayeredNavigationGroup>({
  attribute_code: text,
  label: text,
  slug: text,
  filters: listOf(recordOf({slug: text, label: text, is_selected: flag})),
});

const listingMeta = recordOf<ListingMeta>({
  page: optional(number),
  total_pages: optional(number),
  sort_attribute: text,
});

const listing = recordOf<Omit<ListingResponse, 'meta'> & {meta?: ListingMeta}>({
  category: optional(category),
  products: listOf(listedProduct),
  meta: optional(listingMeta),
  breadcrumbs: optional(breadcrumbs),
  layeredNavigation: listOf(filterGroup),
});

const resealedListing = recordOf<Omit<ResealedCatalogPage, 'meta'> & {meta?: ListingMeta}>({
  products: listOf(listedProduct),
  meta: optional(listingMeta),
  layeredNavigation: listOf(filterGroup),
});

const resealedCategory: Form<ResealedCategoryNode> = recordOf<ResealedCategoryNode>({
  url_key: id,
  name: text,
  subcategories: optional(listOf(value => resealedCategory(value))),
});

const suggestions = recordOf<SearchSuggestions>({
  products: optional(listOf(recordOf({id, name: text, image: text}))),
  terms: optional(listOf<string>(id)),
  categories: optional(listOf(recordOf({name: text, url: text}))),
  pages: optional(listOf(recordOf({title: text, url: id}))),
});

const seller = recordOf<Seller>({id: optional(number), name: text, url_key: text});

const sellerCategory: Form<SellerCategory> = recordOf<SellerCategory>({
  name: text,
  url_key: text,
  product_count: number,
  subcategories: optional(listOf(value => sellerCategory(value))),
});

type Offers = {
  top_offer: ProductListItem[];
  promotions: ProductListItem[];
  top_offer_tabs: {tab_name: string; products: ProductListItem[]}[];
};

export const catalogueAnswers = {
  'GET catalog/category/tree': listOf(category),
  'GET catalog/category/*': listing,
  'GET v2/catalog/search/*': listing,
  'GET catalog/resealed/category': resealedListing,
  'GET catalog/resealed/category/*': resealedListing,
  'GET catalog/resealed/category/tree': listOf(resealedCategory),
  'GET suggest': recordOf<{data?: SearchSuggestions}>({data: optional(suggestions)}),
  'GET catalog/offers': recordOf<Offers>({
    top_offer: listOf(listedProduct),
    promotions: listOf(listedProduct),
    top_offer_tabs: listOf(recordOf({tab_name: text, products: listOf(listedProduct)})),
  }),
  'GET catalog/brands': listOf(recordOf<CatalogBrand>({name: text, slug: id})),
  'GET catalog/brands/*': recordOf<{categories: BrandCategory[]}>({
    categories: listOf(recordOf({url_key: id, name: text})),
  }),
  'GET catalog/product': recordOf<{products: Pick<ProductListItem, 'id' | 'sku' | 'type_id'>[]}>({
    products: listOf(recordOf({sku: text, type_id: text})),
  }),
  'GET catalog/product/compare_status': recordOf<{product?: CompareEntry}>({
    product: optional(comparedEntry),
  }),
  'GET cms/sellers': recordOf<{sellers: Seller[]}>({sellers: listOf(seller)}),
  'GET cms/sellers/*': recordOf<{seller: Seller}>({seller}),
  'GET catalog/sellers/*/categories': recordOf<{categories: SellerCategory[]}>({
    categories: listOf(sellerCategory),
  }),
};
