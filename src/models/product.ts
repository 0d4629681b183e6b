import type {Html, Num, Id} from './common';
import type {DiscountType, StockStatus, ProductAttributeGroup, ProductListItem} from './catalogue';

export type ProductBenefit = {
  title: string;
  image?: string;
  seller_ids?: number[]; // absent = every seller
  content?: {cms_block_top?: {content: Html}; cms_block_bottom?: {content: Html}}; // absent or {} = nothing to open
  show_on_listing?: 0 | 1;
  priority?: number;
};

export type ProductOffer = {
  // one seller's offer; the app never reorders the list
  seller: {id: number; name: string; url_key?: string};
  price: {
    selling_price: Num;
    base_price: Num;
    discount_type: DiscountType; // always send it: without it, or with a price of 0, the page shows NO price
    msrp_price?: Num;
    package_selling_price?: Num;
    green_tax?: string; // a text; a bare number is ignored
  };
  stock: {status: StockStatus; stock_type?: number; available_in_store?: 0 | 1};
  zivuzer_options?: RechargeOption[]; // first offer of a top-up product
};
export type RechargeOption = {
  id: Id;
  guid: string;
  name: string;
  recharge_value: Num;
  selling_price: Num;
  fiscal_currency: string;
  category_type: 'DIRECT_RECHARGE' | 'CASHUP_PINPRINTING'; // sent to a phone number, or a code
};

export type ServiceType =
  | 'extra_warranty'
  | 'mobile_protect'
  | 'install'
  | 'buyback'
  | 'twoXDifference'
  | 'product_return'
  | 'delivery';
export type ServiceLinks = {[K in ServiceType]?: ServiceRecord[]} | []; // order of the keys = order on the screen
export type ServiceRecord = {
  sku: string;
  name: string;
  price?: Num;
  id?: number;
  image?: string;
  url_key: string; // "preluare-buy-back-campanie-afm" or "rabla-afm" = environment-fund voucher, shown apart
  service_details_url?: string; // "garantie-extinsa/...": the part before the first "/" is the key of /cms/pages/{key}/
  product_links?: ServiceLinks;
  add_to_cart_available_links?: ServiceLinks; // extra options below this one
  waste_types?: {[key: string]: string}; // voucher only: key to label
};

export type ResealedOffer = {
  sku: string; // base sku + "-" + resealed_code
  resealed_code: string;
  price: {selling_price: number; base_price: number};
  stock: {
    status: number;
    available_in_store: number; // both 1 = cart button shown
    store_availability_location: {
      id: number /* Store.id */;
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
  gallery?: {file: string; position: number}[]; // positions unique; .mp4 .mov .m4v .avi .wmv .flv .webm .mkv = video
  type_id: string; // "zivuzer" top-up, "virtual" virtual product, else ordinary
  attribute_set_id?: number; // 9 = virtual service
  brand?: string; // goes into the shipping-tax request
  is_eol: 0 | 1; // 1 = out of the catalogue
  visibility: number; // 1 with is_eol 0 = cannot be added to the cart
  pickup_is_in_stock: 0 | 1; // 1 = store stock and reservation show (internal sellers, not attribute set 9)
  offers?: ProductOffer[]; // price, stock and top-up options come from offers[0]
  mainOffer?: number; // position in offers; the page's SELLER is offers[mainOffer], else offers[0]
  configurable_options?: {
    label: string;
    attribute_code: string; // "telefoane_mobile_memorie_interna" = two-word chips
    values: {id: number; sku: string; label: string; available: boolean}[];
  }[]; // one value for each variant sku
  product_links?: ServiceLinks;
  label_actions_serialized?: ProductBenefit[];
  resealed?: ResealedOffer[];
  resealed_label?: ProductBenefit; // a record, not a text
  in_special_campaign_sellers?: number[]; // seller ids with the campaign look
  brand_logo?: string;
  brand_link?: string; // link: web address, or shop path beginning with "/"
  price_visibility?: 'PerFactor' | string;
  price_unit?: string;
  price_factor?: Num; // "PerFactor" = quantity stepper, "lei/m2"
  discount_type?: DiscountType; // "repositioning" = "SUPER PRET" box
  energy_class?: 'A' | 'B' | 'C' | 'D' | 'E' | 'F' | 'G';
  energy_class_image?: string; // a path with "no_selection" = no badge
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
  // attribute codes with an effect: "greutate_kg_global" weight, "televizoare_dimensiune_ecran" screen size,
  // "bauturi_cantitate_bax" drinks by the case, "vivino_id" wine widget, "cod_producator_global" in group "General" (analytics)
};

export type CrossSellTab = {title: string; products: ProductListItem[]}; // a tab without products is not shown
export type BundleMember = {
  sku: string;
  name: string;
  thumbnail?: string;
  price: number;
  regular_price: number;
};
export type BundlesData = {product: BundleMember; bundles: {price: number; products: BundleMember[]}[]};
