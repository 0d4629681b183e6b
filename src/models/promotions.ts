import type {DiscountType, ProductLabel, StockStatus, ProductListItem} from './catalogue';
import type {Id, Flag} from './common';

/** Of an image's two links, `url_mobile` comes first. */
export type CmsBannerGroup = {
  id: string; // one of the settings `HOMEPAGE_BANNERS_ID` and `SHOP_IN_SHOP_BANNERS_ID`
  images?: {file_mobile?: string; file_tablet?: string; url_mobile?: string; url?: string}[];
};

export type PromotionCampaignData = {
  campaign: {
    slug: string;
    name: string;
    mobile_takeover?: boolean; // the campaign's page opens by itself at the start
    display_type?: number; // 2: the page begins with its top categories
    display_theme?: unknown; // set: dark
    is_teaser?: 0 | 1; // nothing can be bought yet
    properties?: {banner3?: string};
  } | null;
  category: PromotionCategory | null; // the one asked for, root of the page's sections
  context?: unknown;
  products: {[entityId: string]: PromotionProduct} | [];
  tree: PromotionCategory[]; // the top categories
};
export type PromotionCategory = {
  id: number;
  name: string;
  slug: string;
  parent_id?: number;
  product_ids?: Id[]; // in the order to show
  subcategories?: PromotionCategory[]; // absent from a top category that is still to be asked for
  filters?: PromotionFilterGroup[];
  properties?: {
    view_all_link?: string;
    view_all_text?: string;
    icon_image?: string;
  };
};
export type PromotionProduct = {
  entity_id: number;
  sku: string;
  name: string;
  image?: string;
  display_type: number; // 0: narrow card, 1: wide card
  price: number; // before the promotion, unlike in listings
  final_price: number; // what is paid
  discount_type?: DiscountType;
  labels?: ProductLabel[];
  msrp_price?: number;
  installments_price?: number;
  stock_status: StockStatus;
  stock_type?: number;
  pickup_is_in_stock?: 0 | 1;
  preorder_release_date?: string;
  visibility?: number;
  is_eol?: number; // 0 with `visibility` 1: can't be bought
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
  label: string;
  slug: string; // "price", "general" or the attribute's own
  attribute_code: string;
  options: {
    slug: string; // of a price range: "100_200"
    label: string; // of a price range: "100.00-200.99"
    count: number;
    attributeSlug?: string; // in the group "general", which mixes attributes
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
  use_anchors?: Flag; // leads to the category's section of the same page
  disabled?: Flag; // hidden among the subcategories
  children?: ShopInShopCategoryNode[];
  banners?: ShopInShopBanner[];
};
export type ShopInShopPage = {
  name: string;
  slug: string; // "apple" has a look of its own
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
  devices: {make: string; model: string; memory: string; offers: {grades: {[G in Grade]?: number}}[]}[];
  questions: {question_id: number; question_text: string; options: {option: string; grade: Grade}[]}[];
};
export type BuyBackRequest = {
  reference_number: string;
  make: string;
  model: string;
  memory: string;
  device_grade: Grade;
  offer_price: number;
  offer_status: 0 | 1 | 2; // estimated, accepted, declined
  questions: {question_id: number; selected_answer: string; selected_grade: Grade}[];
};
