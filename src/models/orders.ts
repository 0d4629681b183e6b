import type {Num, Flag, Id} from './common';

/** An order's `status` holds the label of its state: see `orderStatuses`. */
export type OrderState =
  | 'registered'
  | 'processing'
  | 'manually_confirm'
  | 'partially_confirmed'
  | 'fully_confirmed'
  | 'preorder_new'
  | 'preorder_confirmed'
  | 'preorder_released'
  | 'pending_payment'
  | 'on_hold'
  | 'delivered'
  | 'completed'
  | 'canceled';

export type Order = {
  id: number;
  increment_id: string; // the order number that customers know
  registered_at: string;
  created_at: string;
  shipping_customer_name?: string;
  grand_total: Num;
  status: string;
  status_code: OrderState;
  // only in the order's details:
  subtotal?: number;
  discount_amount?: number;
  shipping_method?: string; // the methods as texts to show
  payment_method?: string;
  billing_address?: OrderAddress;
  shipping_address?: OrderAddress;
  payment?: {additional_data?: {payment_tax_total?: number}}; // counts when no suborder has a `payment_tax`
  additional_data?: {
    product_skus?: string[];
    split_shipping?: {seller: number; name: string; shipping_amount: number}[]; // empty: free transport
    sgr_taxes?: {details?: {name: string; value: number; shipping_amount?: number}[]};
    reserve_last_product_on_shelf_user_agreement?: Flag;
  };
  suborders?: Suborder[]; // one for each seller
};
export type OrderAddress = {
  type: 1 | 2; // `AddressTypeEnum`
  customer_type: 1 | 2; // `PersonType`
  company?: string;
  firstname: string;
  lastname: string;
  telephone?: string;
  street: string;
  region?: string;
  city?: string;
  country_code?: string;
};
export type Suborder = {
  id: number;
  increment_id: string;
  order_increment_id: string;
  seller_id: number;
  seller_name: string;
  status: string;
  status_code: OrderState;
  subtotal: number;
  payment_tax?: number;
  shipping_amount?: number;
  grand_total: number;
  has_seller_review?: Flag;
  items: OrderItem[];
};
export type OrderItem = {
  id: number;
  product_sku: string;
  product_name: string;
  price: number;
  qty_ordered: number;
  row_total: number; // after discounts
  selling_price?: number; // what was paid for a piece in a store
  additional_data: {
    image_url?: string;
    resealed_code?: string; // also the end of `product_sku`, behind a "-"
    is_reserve_last_on_shelf?: Flag; // counts with the order's `reserve_last_product_on_shelf_user_agreement`
    gift_card?: {value?: number};
    bundle_info?: {id?: Id}; // of the promo pack that the item belongs to
    taxes?: {code: string; name?: string; amount: number}[];
  };
};
export type Invoice = {
  id: number;
  date: string;
  online: Flag;
  awb_number?: string; // several are joined by ",", as their states are
  awb_status?: string;
  awb_carrier?: string;
  total: number;
  token?: string; // set: the PDF can be downloaded
  online_sale_id?: string; // ends with "-" and the seller's id; without it, the invoice belongs to every seller
  name?: string; // of the PDF
};
export type InStoreInvoice = {
  id: Id;
  increment_id: string;
  date: string;
  total: Num;
  store_name?: string;
  name?: string;
};

export type ReturnEligibleItem = {
  id: Id;
  order_id: string;
  invoice_id: Id;
  title: string;
  sku: string;
  image?: string;
  quantity: number;
  quantity_returned?: number;
  resealed_code?: string;
  requires_iban?: boolean; // a refund to the card needs the customer's bank details
};
export type ReturnRequestSummary = {
  id: Id;
  case_id: string;
  created_at: string;
  title: string;
  sku: string;
  image?: string;
};
export type ReturnCase = {
  title: string;
  sku: string;
  image?: string;
  additional_data?: {resealed_code?: string};
  return_details: {order_id: string};
  case_id: string;
  created_at: string;
  quantity: number;
  status: string; // a text to show
  contact?: {phone?: string; address?: string};
};
export type ReturnRequestBody = {
  refund_type: 2 | 3; // to the card, as a gift card
  email: string;
  reason: 0 | 1 | 2 | 3 | 4; // another one, not satisfied, defect, parts missing, box damaged
  id: Id;
  item_id: string; // the sku
  qty: number;
  invoice_id: Id;
  increment_id: string; // of the order
  name: string;
  street: string;
  telephone: string;
  region: string;
  city: string;
  iban?: string;
  bank_account_owner?: string;
  bank_name?: string;
  invent_style_id?: string; // the `resealed_code`
};
/** A seller's part of an order whose products are to be returned. */
export type ReturnSuborder = {id: Id; increment_id: string; seller_name?: string};
export type ReturnInvoice = {
  id: Id;
  total?: number;
  payment_method: 'pay_in_store' | 'cash_on_delivery' | 'payu_cc' | string;
  items?: {
    id: Id;
    item_name?: string;
    image_url?: string;
    qty?: number;
    sku?: string;
    quantity?: number;
    quantity_returned?: number;
    title?: string;
    image?: string;
    resealed_code?: string;
  }[];
};

/** An order of which the customer may claim twice the difference to a competitor's price. */
export type TwoXDifferenceOrder = {
  id: number;
  increment_id: string;
  order_increment_id?: string;
  created_at: string;
  status?: string;
  source: string;
};
export type TwoXDifferenceRequest = {
  id: number;
  increment_id: string;
  created_at: string;
  selling_price: number;
  image_url: string;
  product_name: string;
  status: 0 | 1 | 2 | 3; // the request states of `orderStatuses`
};
export type TwoXDifferenceItem = {
  id: number;
  product_name: string;
  product_sku: string;
  qty_ordered: number;
  selling_price: number;
  increment_id: string;
  additional_data: {image_url: string; attribute_set_id?: number}; // virtual services can't be claimed
};
export type TwoXDifferenceClaim = {
  increment_id: string;
  sku: string;
  competitor_url: string;
  source: string;
};

export type RepairServiceItem = {
  id: Id;
  sku: string;
  title: string;
  image?: string;
  order_id: string;
  invoice_id: Id;
  quantity: number;
  warranty_start?: string;
  warranty_end?: string;
  pickup_dates?: string[]; // days to choose from, "YYYY-MM-DD"
};
export type RepairServiceRequest = Partial<RepairServiceItem> & {
  id: Id;
  case_id?: Id; // absent until the service has taken the request up
  created_at: string;
  status_description?: string;
  awb_label?: string; // a PDF in Base64
  awb_status?: string;
  pickup_date?: string;
  // only in the request's details:
  service_details?: string;
  type_of_repair?: string;
  should_pickup?: 0 | 1; // 0: `pickup_date` is the day of the repair
  email?: string;
  phone?: string;
  address?: string;
  city?: string;
  county?: string;
};
/** The address may lack a part. */
export type RepairRequestBody = {
  order_id: string;
  sku: string;
  service_details: string;
  address?: string;
  city?: string;
  county?: string;
  first_name?: string;
  last_name?: string;
  phone?: string;
  email?: string;
  pickup_date?: string;
};
