import type {DiscountType, StockStatus, ProductAttributeGroup, ProductListItem} from './catalogue';
import type {Html, Num, Id} from './common';

export type ProductBenefit = {
  title: string;
  image?: string;
  seller_ids?: number[]; // absent: with every seller
  content?: {cms_block_top?: {content: Html}; cms_block_bottom?: {content: Html}}; // of the page that explains it
  show_on_listing?: 0 | 1;
  priority?: number;
};

export type OfferSeller = {id: number; name: string; url_key?: string};

/** One seller's offer. */
export type ProductOffer = {
  seller: OfferSeller;
  price: {
    selling_price: Num;
    base_price: Num;
    discount_type: DiscountType;
    msrp_price?: Num;
    package_selling_price?: Num;
    green_tax?: string;
  };
  stock: {status?: StockStatus; stock_type?: number; available_in_store?: 0 | 1};
  zivuzer_options?: RechargeOption[]; // of a prepaid top-up
};
export type RechargeOption = {
  id: Id;
  guid: string;
  name: string;
  recharge_value: Num;
  selling_price: Num;
  fiscal_currency: string;
  category_type: 'DIRECT_RECHARGE' | 'CASHUP_PINPRINTING'; // straight to a phone number, or as a code
};

export type ServiceType =
  | 'extra_warranty'
  | 'mobile_protect'
  | 'install'
  | 'buyback'
  | 'twoXDifference'
  | 'product_return'
  | 'delivery';
export type ServiceLinks = {[K in ServiceType]?: ServiceRecord[]} | []; // shown in the order of the keys
export type ServiceRecord = {
  sku: string;
  name: string;
  price?: Num;
  id?: number;
  image?: string;
  url_key: string; // one of `BUYBACK_KEYS`: environment-fund voucher
  service_details_url?: string; // begins with the key of the content page, up to the first "/"
  product_links?: ServiceLinks;
  add_to_cart_available_links?: ServiceLinks; // further choices
  waste_types?: {[key: string]: string}; // of a voucher, by key
};

export type ResealedOffer = {
  sku: string; // the product's sku, "-" and `resealed_code`
  resealed_code: string;
  price: {selling_price: number; base_price: number};
  stock: {
    status: number;
    available_in_store: number; // on sale when this and `status` are 1
    store_availability_location: {
      id: number; // `Store.id`
      name: string;
      address: string;
      region_name: string;
    };
  };
  resealed_reasons?: string[];
};

export type CatalogProduct = {
  id: number;
  sku: string;
  name: string;
  url_key: string;
  description?: Html;
  image?: string;
  small_image?: string;
  gallery?: {file: string; position: number}[]; // pictures and videos
  type_id: string; // "simple", "virtual" or "zivuzer", a prepaid top-up
  attribute_set_id?: number; // 9: a virtual service
  brand?: string;
  is_eol: 0 | 1; // no longer sold
  visibility: number; // 1, when still sold: can't be added to the cart
  pickup_is_in_stock: 0 | 1; // can be picked up in a store
  offers?: ProductOffer[]; // the first gives price, stock and top-ups
  mainOffer?: number; // position in `offers` of the one that names the seller; absent: the first
  configurable_options?: {
    label: string;
    attribute_code: string;
    values: {id: number; sku: string; label: string; available: boolean}[];
  }[]; // each value is a variant, a product with a sku of its own
  product_links?: ServiceLinks;
  label_actions_serialized?: ProductBenefit[];
  resealed?: ResealedOffer[];
  resealed_label?: ProductBenefit;
  in_special_campaign_sellers?: number[]; // ids of the sellers that take part in the campaign
  brand_logo?: string;
  brand_link?: string; // a web address, or a path of the shop
  price_visibility?: 'PerFactor' | string; // PerFactor: priced by the package
  price_unit?: string; // "lei/m2"
  price_factor?: Num;
  discount_type?: DiscountType;
  energy_class?: 'A' | 'B' | 'C' | 'D' | 'E' | 'F' | 'G';
  energy_class_image?: string; // holds "no_selection" when there is none
  msrp_price?: number;
  installments_price?: number;
  installments_provider?: string;
  price?: number;
  stock_status?: number;
  stock_type?: number;
  stock_status_label?: string;
  preorder_release_date?: string;
  reviews_value?: number;
  reviews_count?: number;
  info?: {groups: ProductAttributeGroup[]};
};

export type CrossSellTab = {title: string; products: ProductListItem[]};
export type BundleMember = {
  sku: string;
  name: string;
  thumbnail?: string;
  price: number;
  regular_price: number;
};
export type BundlesData = {product: BundleMember; bundles: {price: number; products: BundleMember[]}[]};

/** For one locality. */
export type DeliveryEstimate = {
  estimated_delivery: string; // working days: "2-3"
  estimated_delivery_days: string; // days from today: "3", or "0" for none
};
export type ShippingTax = {
  tax_total?: number;
  has_freeshipping_promo?: boolean; // thanks to earlier orders
  sgr_tax?: {value?: number}; // the deposit for bottles and cans
};
