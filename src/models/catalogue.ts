import type {Id, Html} from './common';

export type Breadcrumb = {url_key: string; name: string; level: number}; // root first. Of a product: the product itself last, its category second to last

export type CatalogCategory = {
  id: number;
  name: string;
  url_key: string;
  url_absolute?: string; // full shop address, or a shop path such as "/telefoane/cpl/"; wins over url_key when tapped
  thumbnail?: string; // picture path; absent = placeholder
  display_mode: 'PAGE' | 'PRODUCTS' | 'PRODUCTS_AND_PAGE'; // PAGE = grid of subcategories, the others = product listing
  subcategories?: CatalogCategory[]; // always present in the answer of one category, may be []
};

export type StockStatus = 0 | 1 | 2 | 3 | 4; // 0 out of stock, 1 in stock, 2 at the supplier, 3 pre-order, 4 only on display in stores. A number, never a text
export type DiscountType = 'regular' | 'fixed' | 'percentage' | 'repositioning'; // fixed = badge "-50 lei", others "-20%"; repositioning also shows "SUPER PRET"

export type ProductLabel = {title: string; show_on_listing: 0 | 1; priority: number}; // 1 = badge on the card (highest priority wins), 0 = counts as "+ extra beneficii"

// One product in listings, feeds, sliders, cross-sell, favourites, brand pages
export type ProductListItem = {
  id: number;
  sku: string;
  name: string;
  image: string;
  thumbnail?: string; // "/media/catalog/product/a/b/x.jpg"; "" = placeholder
  price: number; // price to pay
  regular_price: number; // old price; above price = struck out, with a badge
  lowest_price?: number; // cheapest resealed unit
  msrp_price?: number | null; // above price and no discount = line "PRP: ..."
  discount_type?: DiscountType | null;
  installments_price?: number; // above 0 = "De la 45 lei/luna"
  stock_status: StockStatus;
  stock_type?: number; // 4 = the only unit left is the one on display
  stock_status_label?: string; // second edition only: "stoc epuizat", "in stoc", "in stoc furnizor", "precomanda" or "expus in magazin", exactly so
  stockStatus?: number; // cross-sell cards only: 3 = grey card
  pickup_is_in_stock: 0 | 1; // 1 = can be picked up in a store
  preorder_release_date?: string; // "2025-11-05 00:00:00" shows "din 05.11.2025"
  reviews_value: number; // SUM of all stars; average = reviews_value / reviews_count
  reviews_count: number; // 0 = no rating line
  labels?: ProductLabel[] | null;
  label_actions_serialized?: ProductLabel[];
  resealed_label?: ProductLabel;
  seller_ids?: number[];
  price_seller_id?: number; // the quick add buys from price_seller_id
  resealed_count: number; // out of stock and above 0 = green "Vezi resigilate"; 0 greys a card of the resealed catalogue
  variations_info?: {size: number; label?: string}; // size above 1 = "3 variante", button "Selecteaza varianta"
  type_id: string; // "simple", "virtual", "zivuzer" = prepaid top-up ("Configureaza")
  attribute_set_id: number; // 9 = virtual service (no compare icon)
  price_visibility?: 'PerFactor' | string;
  price_unit?: string; // "PerFactor" = price per unit; "lei/m2", "lei/buc": the part after "/" is shown
  in_special_campaign?: 0 | 1; // 1 = campaign label
  is_eol?: 0 | 1;
  status?: number; // favourites: is_eol 1 or status 2 = card without purchase options
  offers?: {stock: {status: number}}[];
  mainOffer?: number; // normally absent. When offers is present, only offers[mainOffer] decides on pre-order
  brand_name?: string;
  price_seller_name?: string;
  breadcrumbs?: {name: string}[];
  filter_resealed?: 0 | 1; // analytics only
};

export type ListingMeta = {
  items: number;
  page: number;
  total_pages: number;
  sort_attribute: string;
  sort_direction: 'asc' | 'desc';
}; // page from 1

export type LayeredNavigationFilter = {
  id?: Id;
  slug: string;
  label: string;
  value: string | number; // sent back in the query by ordinary groups; must not contain "_"
  count: number;
  is_selected: boolean; // real true / false
  attributeSlug?: string; // only in the group with slug "general"
  image?: string; // group "promotions"
};
export type LayeredNavigationGroup = {
  attribute_code: string; // with a meaning: "promotions", "general", "category_ids", "seller_ids", "stock_stores_ids"
  label: string; // "Pret" = price group; "Rating minim" = one choice only, drawn as stars
  slug: string; // "price", "general", or the attribute's slug
  is_selected: boolean; // true when one of its options is applied
  filters: LayeredNavigationFilter[]; // price option: slug "100_200", label "100.00-200.00"
};
export type ListingResponse = {
  category?: CatalogCategory; // category answers only
  products: ProductListItem[];
  meta: ListingMeta;
  breadcrumbs: Breadcrumb[];
  layeredNavigation: LayeredNavigationGroup[];
};

export type CatalogBrand = {name: string; slug: string; count: number};
export type BrandCategory = {name: string; url_key: string; count: number};

// 1 = the shop itself; 1 and 3 = internal sellers (instalments, store stock, services); above 9 = marketplace sellers with a page of their own
export type Seller = {
  id: number;
  name: string;
  url_key: string;
  delivery_estimate?: string; // older cart: working days when a line has no estimate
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
}; // three levels

export type SearchSuggestions = {
  // a missing list counts as empty
  products?: {
    id: string /* the sku */;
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
  pages?: {title: string; url: string /* full address */}[];
};

export type ProductAttributeGroup = {
  name: string;
  order: number;
  attributes: {attribute_code?: string; label: string; value: string | null; order: number}[];
}; // shown by ascending order, not in list order
export type ComparedProduct = ProductListItem & {info: {groups: ProductAttributeGroup[]}};
export type CompareEntry = {sku: string; small_image: string; name?: string};

export type ResealedCatalogPage = {
  products: ProductListItem[];
  meta: ListingMeta;
  layeredNavigation: LayeredNavigationGroup[];
};
export type ResealedCategoryNode = {url_key: string; name: string; subcategories?: ResealedCategoryNode[]};
