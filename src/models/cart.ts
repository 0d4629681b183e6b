import type {Id, Flag, Num} from './common';
import type {CustomerAddress} from './customer';
import type {DiscountType, ProductListItem} from './catalogue';

// Answer of every change of lines, packs and saved items, of reorder and of GET and PUT /checkout/cart
export type CartAnswer = {
  cart: Cart;
  messages?: string[]; // plain texts; the FIRST is shown as a success after save, restore, move and removal of a service
  name?: string;
  seller_name?: string; // after a quantity change; analytics only
};
// The address and payment-method posts answer { data: Cart } instead

export type CartMessage = {message: string; level: 1 | 2 | 3 | 4}; // 1 information, 2 success, 3 error, 4 warning

export type ShippingMethod =
  | 'internal' // home delivery in Romania
  | 'abroad_delivery' // never "abroad"
  | 'ship_to_store'
  | 'reservation' // picked up in a store
  | 'reservation_with_same_day_delivery' // reserved in a store, brought the same day
  | 'regional_delivery'; // from a store's warehouse, second edition only

export type SellerAmount = {seller_id: number; name: string; value: number};

export type Cart = {
  token: string; // comes back as X-Cart-Token
  cart_items?: {[skuUnderscoreSellerId: string]: CartLine}; // key "A1_7". ORDER OF KEYS = order on the screen. A missing map = no lines
  bundle_items?: {[idUnderscoreSellerId: string]: CartBundle}; // the same
  items_order?: {sku?: string; bundle_id?: Id; estimated_delivery?: EstimatedDelivery}[]; // looked up by sku alone
  messages?: (CartMessage | string)[]; // plain texts only after a reorder: second word = sku
  virtual?: Flag; // only virtual goods: no delivery step
  total: number;
  sub_total: number;
  sub_total_min_amount_restriction?: number; // least sub_total for checkout; 0 or absent = none
  discount_value?: number; // row shown above 0
  sub_totals?: {[sellerId: string]: number};
  totals?: {[sellerId: string]: number};
  discount_totals?: {[sellerId: string]: number};
  shipping_taxes?: SellerAmount[]; // [] = free transport
  shipping_taxes_details?: SellerAmount[]; // shown in place of shipping_taxes for a seller that has entries here
  sgr_taxes?: {total?: {name: string; total: number}; details?: SellerAmount[]}; // packaging deposit
  mktp_combined_taxes?: Flag; // older cart: only a subtotal for each seller
  has_freeshipping_promo?: Flag; // "Felicitari! ..." notice; hides the next one
  shipping_tax_progress?: {message: string; slider?: {value: number; threshold: number} | []};
  payment_method?: {
    payment_code: string;
    payment_title?: string;
    form_data?: object;
    additional_data?: {payment_tax?: PaymentTax; payment_tax_total?: number};
  } | null;
  shipping_method?: ShippingMethod;
  shipping_method_option?: CarrierOffer | null; // the chosen offer abroad
  abroad_delivery_options?: CarrierOffer[];
  shipping_address?: CustomerAddress | null;
  billing_address?: CustomerAddress | null; // with address_type and the cart-only fields
  email?: string;
  first_name?: string;
  last_name?: string;
  planned_shipping?: {
    // days "YYYY-MM-DD"
    delivery_date?: string | null; // the chosen day
    additional_delivery_dates?: string[]; // days offered; not empty = a day can be chosen
    estimated_delivery?: string; // working days of the whole cart, "2-3"
    tax?: number;
  } | null;
  available_online?: Flag; // home delivery possible
  available_for_abroad_delivery?: Flag;
  available_for_reserve_in_store?: Flag;
  available_stores?: string[]; // Store.erp_id AS TEXT, where the whole cart can be reserved
  eligible_shipping_regions?: {[storeErpId: string]: string[]}; // county codes; second edition only
  shipping_services?: {
    charge_code: string;
    seller_id: number;
    carrier?: string[];
    name: string;
    value: number;
    selected: Flag;
  }[];
  coupons?: string; // applied codes joined by "," without blanks; "" = none
  available_coupons?: CartVoucher[];
  donation?: unknown; // any truthy value = donation in the cart, donation card hidden
  donation_options?: {sku: string; sums: number[]}; // no sums = no card
};

// The whole cart reads payment_tax.value, the seller blocks read payment_tax[sellerId].value.
// One form for both: {"value": 9.99, "1": {"seller_id": 1, "value": 9.99}}
export type PaymentTax = {
  value?: number;
  [sellerId: string]: {seller_id: number; value: number} | number | undefined;
};

export type CartLine = {
  id: number; // item id: parent of services; target of save, restore, move and top-up change
  sku: string; // resealed: base sku + "-" + resealed_code
  name: string;
  image?: string; // image path
  seller_id: number;
  seller_name: string;
  quantity: number;
  price: number; // unit list price
  base_price: number; // unit price before discount
  selling_price: number; // unit price paid
  total?: number; // line total; ABSENT = no quantity row
  discount_type?: DiscountType;
  discount_value?: number;
  disabled?: Flag; // cannot be ordered: closes checkout
  pre_order?: Flag;
  preorder_release_date?: string; // "2025-03-07 00:00:00" shows "din 07.03.2025"
  stock_type?: number; // 4 = last unit on display: tag "Expus in magazin"
  is_reserve_last_on_shelf?: Flag; // the order needs the customer's agreement
  virtual?: Flag;
  promo?: Flag; // promo: saved items only, the item is a promo pack
  messages?: CartMessage[];
  child_items?: CartServiceLine[]; // services bought with the line; they count in the badge, at every depth
  add_to_cart_available_links?: {[category: string]: CartServiceOffer[]}; // "extra_warranty", "mobile_protect", "install", "buyback"
  additional_data?: {
    resealed_code?: string;
    resealed_reasons?: string[] | string;
    gift_card?: {value: number; to_email: string; message: string}; // with sku "CARDCADOURETAIL"
    zivuzer?: {name: string; phone_number?: string; category_type?: 'DIRECT_RECHARGE' | 'CASHUP_PINPRINTING'}; // top-up
    original_product_type?: string; // "virtual", with the virtual flag = tag "Livrare electronica"
    brand_name?: string;
    bundle_info?: {id: Id; quantity: number};
    taxes?: {code: string; name?: string; amount: number}[];
  };
  stock_status?: number;
  pickup_is_in_stock?: 0 | 1;
  breadcrumbs?: {name: string}[];
  applied_cart_rules?: {coupon_code: string}[]; // analytics only
};

export type CartBundle = {
  // promo pack
  id: Id;
  seller_id: number;
  name: string;
  base_price: number;
  selling_price: number; // of ONE pack
  quantity: number;
  products: CartLine[];
  disabled?: Flag;
  stock_type?: number;
  is_reserve_last_on_shelf?: Flag;
};

export type CartServiceLine = {
  sku: string;
  name: string;
  image?: string;
  price: number;
  quantity: number;
  category: 'extra_warranty' | 'mobile_protect' | 'install' | 'buyback';
  disabled?: Flag;
  messages?: CartMessage[];
  child_items?: CartServiceLine[];
  additional_data?: {afm?: {voucher_code: string; telephone: string; waste_type: string}}; // sku "BYBRABLAAFM", environment-fund voucher
};

export type CartServiceOffer = {
  sku: string;
  name: string;
  price: number;
  url_key?: string; // "preluare-buy-back-campanie-afm" or "rabla-afm" = environment-fund voucher
  waste_types?: {[key: string]: string};
  add_to_cart_available_links?: {[category: string]: CartServiceOffer[]}; // sub-options, under the SAME category key
};

export type EstimatedDelivery = {
  estimated_delivery_days: string; // "2-3"
  estimated_delivery_days_number?: number; // above 0 = the app shows today + n days
  deliver_to_locality: string; // "BUCURESTI SECTOR 2" shows "BUCURESTI"
  deliver_from_region: string;
  carrier: string; // compared with shipping_services[].carrier, letter case ignored
};

export type CartVoucher = {
  code: string;
  title: string;
  description?: string;
  expiration_date: string; // "2025-03-07" or "2025-03-07 23:59:00"
  discount_type: number; // 4 fixed lei, 5 percent, 7 balance in lei, others: no value row
  discount_value: Num;
  is_generic?: Flag; // cart: true = "extra" list, false = the customer's own
  platform?: string; // "web" = shown, but cannot be used in the app
  status?: string; // account list: "active" = first tab, all else second tab
};

export type CarrierOffer = {
  // posted back whole, with fields the app does not know
  productName: string; // also its identity: keep names distinct
  price?: {price: number; priceCurrency: string};
  deliveryCapabilities?: {estimatedDeliveryDateAndTime?: string}; // ISO date and time
};

export type WishlistPage = {
  products: ProductListItem[];
  metadata: {total_pages: number; total_items: number};
};
