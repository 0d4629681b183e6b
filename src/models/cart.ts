import type {DiscountType, ProductListItem} from './catalogue';
import type {Id, Flag, Num} from './common';
import type {CustomerAddress} from './customer';

/** Answers every change of lines, packs and saved items; a change of address or payment has the cart in `data`. */
export type CartAnswer = {
  cart: Cart;
  messages?: string[]; // the first tells the customer what was done
  name?: string; // with `seller_name` after a change of quantity, for analytics
  seller_name?: string;
};

export type CartMessage = {
  message: string;
  level: 1 | 2 | 3 | 4; // information, success, error, warning
  names_missing?: true; // after a reorder the backend sends plain texts instead: "Produsul {sku} …"
};

export type ShippingMethod =
  | 'internal' // to an address in Romania
  | 'abroad_delivery'
  | 'ship_to_store'
  | 'reservation' // picked up in a store that has the goods
  | 'reservation_with_same_day_delivery' // brought from that store the same day
  | 'regional_delivery'; // from a store's warehouse, second edition only

export type SellerAmount = {seller_id: number; name: string; value: number};

export type Cart = {
  token: string; // names a guest's cart in the following requests
  cart_items?: {[skuUnderscoreSellerId: string]: CartLine}; // shown in the order of the keys
  bundle_items?: {[idUnderscoreSellerId: string]: CartBundle};
  items_order?: {sku?: string; bundle_id?: Id; estimated_delivery?: EstimatedDelivery}[];
  messages?: CartMessage[];
  virtual?: Flag; // nothing to deliver
  total: number;
  sub_total: number;
  sub_total_min_amount_restriction?: number; // the least `sub_total` that can be ordered
  discount_value?: number;
  sub_totals?: {[sellerId: string]: number};
  totals?: {[sellerId: string]: number};
  discount_totals?: {[sellerId: string]: number};
  shipping_taxes?: SellerAmount[]; // empty: free transport
  shipping_taxes_details?: SellerAmount[]; // a seller's own entries replace those in `shipping_taxes`
  sgr_taxes?: {total?: {name: string; total: number}; details?: SellerAmount[]}; // packaging deposit
  mktp_combined_taxes?: Flag; // charges are combined: a seller has a subtotal only
  has_freeshipping_promo?: Flag;
  shipping_tax_progress?: {message: string; slider?: {value: number; threshold: number} | []}; // towards free transport
  payment_method?: {
    payment_code: string;
    payment_title?: string;
    form_data?: object;
    additional_data?: {payment_tax?: PaymentTax[]; payment_tax_total?: number};
  } | null;
  shipping_method?: ShippingMethod;
  shipping_method_option?: CarrierOffer | null; // the chosen one of `abroad_delivery_options`
  abroad_delivery_options?: CarrierOffer[];
  shipping_address?: CustomerAddress | null;
  billing_address?: CustomerAddress | null;
  email?: string;
  first_name?: string;
  last_name?: string;
  planned_shipping?: {
    delivery_date?: string | null; // the chosen day, "YYYY-MM-DD"
    additional_delivery_dates?: string[]; // the days on offer
    estimated_delivery?: string; // working days, "2-3"
    tax?: number;
  } | null;
  available_online?: Flag; // can be delivered to an address in Romania
  available_for_abroad_delivery?: Flag;
  available_for_reserve_in_store?: Flag;
  available_stores?: string[]; // `Store.erp_id` as text, of the stores that have the whole cart
  eligible_shipping_regions?: {[storeErpId: string]: string[]}; // county codes, second edition only
  shipping_services?: {
    charge_code: string;
    seller_id: number;
    carrier?: string[];
    name: string;
    value: number;
    selected: Flag;
  }[];
  coupons?: string; // applied codes, joined by ","
  available_coupons?: CartVoucher[];
  donation?: unknown; // set: the cart holds a donation
  donation_options?: {sku: string; sums: number[]};
};

/** A fee of the payment method, and the seller whose goods it falls to. */
export type PaymentTax = {seller_id?: number; value: number};

export type CartLine = {
  id: number;
  sku: string; // of a resealed unit: the product's sku, "-" and `resealed_code`
  name: string;
  image?: string;
  seller_id: number;
  seller_name: string;
  quantity: number;
  price: number; // list price of one piece
  base_price: number; // of one piece before the discount
  selling_price: number; // of one piece as it is paid
  total?: number; // of the line; without it the line shows no quantity
  discount_type?: DiscountType;
  discount_value?: number;
  disabled?: Flag; // can't be ordered, nor can a cart that holds it
  pre_order?: Flag;
  preorder_release_date?: string; // "2025-03-07 00:00:00"
  stock_type?: number; // 4: the last piece, on display in a store
  is_reserve_last_on_shelf?: Flag; // takes the piece on display, to which the customer has to agree
  virtual?: Flag;
  promo?: Flag; // a saved promo pack
  messages?: CartMessage[];
  child_items?: CartServiceLine[]; // services bought with the line
  add_to_cart_available_links?: {[category: string]: CartServiceOffer[]}; // services, by category
  additional_data?: {
    resealed_code?: string;
    resealed_reasons?: string[] | string;
    gift_card?: {value: number; to_email: string; message: string};
    zivuzer?: {name: string; phone_number?: string; category_type?: 'DIRECT_RECHARGE' | 'CASHUP_PINPRINTING'}; // top-up
    original_product_type?: string;
    brand_name?: string;
    bundle_info?: {id: Id; quantity: number};
    taxes?: {code: string; name?: string; amount: number}[];
  };
  // for analytics only:
  stock_status?: number;
  pickup_is_in_stock?: 0 | 1;
  breadcrumbs?: {name: string}[];
  applied_cart_rules?: {coupon_code: string}[];
};

/** A promo pack. */
export type CartBundle = {
  id: Id;
  seller_id: number;
  name: string;
  base_price: number; // prices of one pack
  selling_price: number;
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
  additional_data?: {afm?: {voucher_code: string; telephone: string; waste_type: string}}; // environment-fund voucher
};

export type CartServiceOffer = {
  sku: string;
  name: string;
  price: number;
  url_key?: string; // one of `BUYBACK_KEYS`: environment-fund voucher
  waste_types?: {[key: string]: string};
  add_to_cart_available_links?: {[category: string]: CartServiceOffer[]}; // further choices, under the same category
};

export type EstimatedDelivery = {
  estimated_delivery_days: string; // working days, "2-3"
  estimated_delivery_days_number?: number; // days from today; above 0 it gives a date in place of the working days
  deliver_to_locality: string; // "BUCURESTI SECTOR 2"
  deliver_from_region: string;
  carrier: string; // as in `shipping_services`, but for the letter case
};

export type CartVoucher = {
  code: string;
  title: string;
  description?: string;
  expiration_date: string; // "2025-03-07" or "2025-03-07 23:59:00"
  discount_type: number; // 4: lei, 5: percent, 7: a gift card's balance in lei
  discount_value: Num;
  is_generic?: Flag; // for everybody, not the customer's own
  platform?: string; // "web": can't be used in the app
  status?: string; // "active", in the account's list
};

/** A way to send the cart abroad. The choice goes back as it came, with fields that aren't listed here. */
export type CarrierOffer = {
  productName: string; // tells the offers apart
  price?: {price: number; priceCurrency: string};
  deliveryCapabilities?: {estimatedDeliveryDateAndTime?: string};
};

export type WishlistPage = {
  products: ProductListItem[];
  metadata: {total_pages: number; total_items: number};
};
