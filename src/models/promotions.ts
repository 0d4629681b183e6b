import type {Id, Flag} from './common';
import type {DiscountType, ProductLabel, StockStatus, ProductListItem} from './catalogue';

export type CmsBannerGroup = {
  id: string; // compared as text with the build values HOMEPAGE_BANNERS_ID and SHOP_IN_SHOP_BANNERS_ID
  images?: {file_mobile?: string; file_tablet?: string; url_mobile?: string; url?: string}[]; // picture = BANNERS_CDN_URL + path
};

export type PromotionCampaignData = {
  campaign: {
    slug: string;
    name: string;
    mobile_takeover?: boolean; // opens the campaign page by itself after each start, and when the slug changes
    display_type?: number; // 2 = opens on a grid of top categories
    display_theme?: unknown; // set = dark look
    is_teaser?: 0 | 1; // 1 = view only
    properties?: {banner3?: string};
  } | null;
  category: PromotionCategory | null; // the category shown, root of the sections
  context?: unknown;
  products: {[entityId: string]: PromotionProduct} | [];
  tree: PromotionCategory[]; // top categories, three levels deep
};
export type PromotionCategory = {
  id: number;
  name: string;
  slug: string;
  parent_id?: number;
  product_ids?: Id[]; // in display order
  subcategories?: PromotionCategory[]; // a top category that loads on a tap has NO such field, and has product_ids
  filters?: PromotionFilterGroup[]; // with groups, a tap opens the filter sheet
  properties?: {
    view_all_link?: string /* address on the shop's domain */;
    view_all_text?: string;
    icon_image?: string;
  };
};
export type PromotionProduct = {
  entity_id: number;
  sku: string;
  name: string;
  image?: string;
  display_type: number; // 0 narrow card, 1 wide card
  price: number; // OLD price
  final_price: number; // price now
  discount_type?: DiscountType;
  labels?: ProductLabel[];
  msrp_price?: number;
  installments_price?: number;
  stock_status: StockStatus;
  stock_type?: number;
  pickup_is_in_stock?: 0 | 1;
  preorder_release_date?: string;
  visibility?: number;
  is_eol?: number; // visibility 1 with is_eol 0 = disabled
  reviews_value?: number;
  reviews_count?: number;
  type_id?: string;
  attribute_set_id?: number;
  price_seller_id?: number;
  price_visibility?: string;
  price_unit?: string;
};
export type PromotionFilterGroup = {
  id: number;
  label: string /* "Pret" = price group */;
  slug: string /* "price", "general" or the attribute */;
  attribute_code: string;
  options: {
    slug: string /* price: "100_200" */;
    label: string /* price: "100.00-200.99" */;
    count: number;
    attributeSlug?: string /* group "general" */;
    is_selected?: boolean;
  }[];
};

export type ShopInShopMenuItem = {name: string; url: string; position: number};
export type ShopInShopBanner = {position: 'top' | 'bottom'; url: string; images: {mobile: string}};
export type ShopInShopCategoryNode = {
  name: string;
  slug: string;
  url?: string;
  image: string;
  position: number;
  use_anchors?: Flag; // a tap scrolls to the section
  disabled?: Flag; // a disabled subcategory gets no tile
  children?: ShopInShopCategoryNode[];
  banners?: ShopInShopBanner[];
};
export type ShopInShopPage = {
  name: string;
  slug: string; // "apple" = black theme with a logo
  menu?: ShopInShopMenuItem[];
  banners?: ShopInShopBanner[];
  categories?: ShopInShopCategoryNode[];
  weekly_deal_products?: ProductListItem[];
  recommended_products?: ProductListItem[];
};
export type ShopInShopCategoryPage = {
  menu?: ShopInShopMenuItem[];
  category: {name: string; banners?: ShopInShopBanner[]; children?: ShopInShopCategoryNode[]};
  recommended_products?: ProductListItem[];
};

export type Grade = 'A' | 'B' | 'C' | 'D';
export type BuyBackInfo = {
  reference_number: string;
  devices: {make: string; model: string; memory: string; offers: {grades: {[G in Grade]: number}}[]}[];
  questions: {question_id: number; question_text: string; options: {option: string; grade: Grade}[]}[];
};
export type BuyBackRequest = {
  reference_number: string;
  make: string;
  model: string;
  memory: string;
  device_grade: Grade;
  offer_price: number;
  offer_status: 0 | 1 | 2; // estimate shown, accepted, declined
  questions: {question_id: number; selected_answer: string; selected_grade: Grade}[];
};
