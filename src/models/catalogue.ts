import type {Id, Html} from './common';

/** They lead from the root down; those of a product end with the product itself. */
export type Breadcrumb = {url_key: string; name: string; level: number};

export type CatalogCategory = {
  id: number;
  name: string;
  url_key: string;
  url_absolute?: string; // a shop address or path that the category leads to instead of its `url_key`
  thumbnail?: string;
  display_mode: 'PAGE' | 'PRODUCTS' | 'PRODUCTS_AND_PAGE'; // PAGE: its subcategories, else its products
  subcategories?: CatalogCategory[];
};

/** Out of stock, in stock, at the supplier, pre-order, on display in stores only. */
export type StockStatus = 0 | 1 | 2 | 3 | 4;
export type DiscountType = 'regular' | 'fixed' | 'percentage' | 'repositioning'; // fixed: in lei, else in percent

export type ProductLabel = {
  title: string;
  show_on_listing: 0 | 1; // 0: only counted among the extra benefits
  priority: number; // the highest is shown first
};

/** A product in listings, sliders and the favourites. */
export type ProductListItem = {
  id: number;
  sku: string;
  name: string;
  image: string;
  thumbnail?: string;
  price: number; // what is paid
  regular_price: number; // before the discount
  lowest_price?: number; // of the cheapest open-box unit
  msrp_price?: number | null; // recommended by the manufacturer
  discount_type?: DiscountType | null;
  installments_price?: number; // a month
  stock_status: StockStatus;
  stock_type?: number; // 4: the last piece, on display in a store
  stock_status_label?: string; // the stock as a ready text, second edition only
  stockStatus?: number; // only in cross-sell tabs; 3: not for sale there
  pickup_is_in_stock: 0 | 1; // can be picked up in a store
  preorder_release_date?: string; // "2025-11-05 00:00:00"
  reviews_value: number; // the SUM of all stars
  reviews_count: number;
  labels?: ProductLabel[] | null;
  label_actions_serialized?: ProductLabel[];
  resealed_label?: ProductLabel;
  seller_ids?: number[];
  price_seller_id?: number; // whose price it is
  resealed_count: number; // open-box units on sale
  variations_info?: {size: number; label?: string}; // above 1: the customer has to choose
  type_id: string; // "simple", "virtual" or "zivuzer", a prepaid top-up
  attribute_set_id: number; // 9: a virtual service
  price_visibility?: 'PerFactor' | string; // PerFactor: priced by the package
  price_unit?: string; // "lei/m2"
  in_special_campaign?: 0 | 1;
  is_eol?: 0 | 1; // no longer sold
  status?: number; // 2: not for sale
  offers?: {stock: {status: number}}[];
  mainOffer?: number; // position in `offers`
  // for analytics only:
  brand_name?: string;
  price_seller_name?: string;
  breadcrumbs?: {name: string}[];
  filter_resealed?: 0 | 1;
};

export type ListingMeta = {
  items: number;
  page: number; // from 1
  total_pages: number;
  sort_attribute: string;
  sort_direction: 'asc' | 'desc';
};

export type LayeredNavigationFilter = {
  id?: Id;
  slug: string; // of a price range: "100_200"
  label: string; // of a price range: "100.00-200.00"
  value?: string | number; // may be missing in the groups "price" and "general", which go by the slug
  count: number;
  is_selected: boolean;
  attributeSlug?: string; // in the group "general", which mixes attributes
  image?: string; // in the group "promotions"
};
export type LayeredNavigationGroup = {
  attribute_code: string;
  label: string;
  slug: string; // "price", "general" or the attribute's own
  is_selected: boolean;
  filters: LayeredNavigationFilter[];
};
export type ListingResponse = {
  category?: CatalogCategory; // absent for a search
  products: ProductListItem[];
  meta: ListingMeta;
  breadcrumbs?: Breadcrumb[];
  layeredNavigation: LayeredNavigationGroup[];
};

export type CatalogBrand = {name: string; slug: string; count: number};
export type BrandCategory = {name: string; url_key: string; count: number};

/** Ids 1, the shop itself, and 3 are internal; those above 9 are marketplace sellers with a page of their own. */
export type Seller = {
  id: number;
  name: string;
  url_key: string;
  delivery_estimate?: string; // working days, for lines without an estimate
  description?: Html;
  address?: string;
  phone?: string;
  email?: string;
  company_cui?: string;
  company_fiscal_number?: string;
  shipping_info?: Html;
  rma_info?: Html;
  customer_confidentiality_info?: Html;
  warranty_info?: Html;
};
export type SellerCategory = {
  id: number;
  name: string;
  url_key: string;
  product_count: number;
  subcategories?: SellerCategory[];
};

export type SearchSuggestions = {
  products?: {
    id: string; // the sku
    name: string;
    image: string;
    selling_price?: number;
    base_price?: number;
    discount_type?: DiscountType;
    reviews_value?: number;
    reviews_count?: number;
    price_visibility?: string;
    price_unit?: string;
  }[];
  terms?: string[];
  categories?: {name: string; url: string; url_absolute?: string}[];
  pages?: {title: string; url: string}[]; // with full addresses
};

/** Groups and attributes come in any order and are shown by `order`. */
export type ProductAttributeGroup = {
  name: string;
  order: number;
  attributes: {attribute_code?: string; label: string; value: string | null; order: number}[];
};
export type ComparedProduct = ProductListItem & {info: {groups: ProductAttributeGroup[]}};
export type CompareEntry = {sku: string; small_image: string; name?: string};

export type ResealedCatalogPage = {
  products: ProductListItem[];
  meta: ListingMeta;
  layeredNavigation: LayeredNavigationGroup[];
};
export type ResealedCategoryNode = {url_key: string; name: string; subcategories?: ResealedCategoryNode[]};
