import type {Num, Flag, Id} from './common';

// Label (status) of each code (status_code):
export type OrderState =
  | 'registered'
  | 'processing'
  | 'manually_confirm'
  | 'partially_confirmed'
  | 'fully_confirmed'
  | 'preorder_new'
  | 'preorder_confirmed'
  | 'preorder_released' // all these: "Comanda inregistrata"
  | 'pending_payment' // "Plata in asteptare"
  | 'on_hold' // "Comanda in asteptare"
  | 'delivered' // "Comanda confirmata", green
  | 'completed' // "Comanda livrata", green
  | 'canceled'; // "Comanda anulata", red

export type Order = {
  id: number; // key of the details request
  increment_id: string; // number shown to the customer
  registered_at: string; // shown as DD.MM.YYYY
  created_at: string; // "active" only when at most 7 whole days old and the label is one of the first three above
  shipping_customer_name?: string;
  grand_total: Num;
  status: string;
  status_code: OrderState; // the lists read the LABEL
  // details only:
  subtotal?: number;
  discount_amount?: number;
  shipping_method?: string;
  payment_method?: string; // labels, shown as received
  billing_address?: OrderAddress;
  shipping_address?: OrderAddress;
  payment?: {additional_data?: {payment_tax_total?: number}}; // used only when no suborder has payment_tax
  additional_data?: {
    product_skus?: string[]; // star shortcuts
    split_shipping?: {seller: number; name: string; shipping_amount: number}[]; // empty = "Gratuit"
    sgr_taxes?: {details?: {name: string; value: number; shipping_amount?: number}[]};
    reserve_last_product_on_shelf_user_agreement?: Flag;
  };
  suborders?: Suborder[];
};
export type OrderAddress = {
  // firstname and lastname, unlike CustomerAddress
  type: 1 | 2; // 1 billing, 2 delivery (shows the telephone)
  customer_type: 1 | 2;
  company?: string; // a company without name shows "Persoana juridica"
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
  seller_name: string; // seller review only above 9 and when completed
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
  row_total: number; // row_total = after discounts
  selling_price?: number; // in-store purchases: shown in place of price
  additional_data: {
    image_url?: string;
    resealed_code?: string; // tag "Resigilat"; product_sku is then "<base sku>-<code>"
    is_reserve_last_on_shelf?: Flag; // tag "Expus in magazin", only with the order's agreement flag
    gift_card?: {value?: number}; // with product_sku "CARDCADOURETAIL"
    bundle_info?: {id?: Id}; // line of a promo pack: its price counts once
    taxes?: {code: string; name?: string; amount: number}[]; // "SRVTAXASGR" = deposit card under the item
  };
};
export type Invoice = {
  id: number;
  date: string;
  online: Flag;
  awb_number?: string;
  awb_status?: string; // several, joined by "," without blanks, paired by position
  awb_carrier?: string; // one text for all
  total: number; // shown raw
  token?: string; // present = the PDF can be downloaded
  online_sale_id?: string; // "<sale>-<seller id>"; absent = shown under every seller
  name?: string; // file name of the PDF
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
  requires_iban?: boolean; // card refund needs bank fields
};
export type ReturnRequestSummary = {
  id: Id;
  case_id: string;
  created_at: string /* shown as it is */;
  title: string;
  sku: string;
  image?: string;
};
export type ReturnCase = {
  title: string;
  sku: string /* resealed: "ABC123-R1" */;
  image?: string;
  additional_data?: {resealed_code?: string};
  return_details: {order_id: string};
  case_id: string;
  created_at: string;
  quantity: number;
  status: string /* free text */;
  contact?: {phone?: string; address?: string};
};
export type ReturnRequestBody = {
  refund_type: 2 | 3; // 2 to card, 3 gift card
  email: string;
  reason: 0 | 1 | 2 | 3 | 4; // 1 not satisfied, 2 defect, 3 parts missing, 4 box damaged, 0 other
  id: Id;
  item_id: string /* sku */;
  qty: number;
  invoice_id: Id;
  increment_id: string /* order number */;
  name: string;
  street: string;
  telephone: string;
  region: string;
  city: string;
  iban?: string;
  bank_account_owner?: string;
  bank_name?: string;
  invent_style_id?: string /* resealed code */;
};
export type ReturnInvoice = {
  // returns by order
  id: Id;
  total?: number;
  payment_method: 'pay_in_store' | 'cash_on_delivery' | 'payu_cc' | string;
  items?: {
    id: Id;
    item_name?: string;
    image_url?: string;
    qty?: number; // read by the list
    sku?: string;
    quantity?: number;
    quantity_returned?: number;
    title?: string;
    image?: string;
    resealed_code?: string;
  }[]; // read by the form
};

export type TwoXDifferenceOrder = {
  id: number;
  increment_id: string;
  order_increment_id?: string;
  created_at: string;
  status?: string /* label */;
  source: string;
};
export type TwoXDifferenceRequest = {
  id: number;
  increment_id: string;
  created_at: string;
  selling_price: number;
  image_url: string;
  product_name: string;
  status: 0 | 1 | 2 | 3; // registered, in processing, approved, rejected
};
export type TwoXDifferenceItem = {
  id: number;
  product_name: string;
  product_sku: string;
  qty_ordered: number;
  selling_price: number;
  increment_id: string;
  additional_data: {image_url: string; attribute_set_id?: number /* 9 = service, cannot be claimed */};
};
export type TwoXDifferenceClaim = {
  increment_id: string /* of the order */;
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
  pickup_dates?: string[]; // "YYYY-MM-DD"; none = no day to choose
};
export type RepairServiceRequest = Partial<RepairServiceItem> & {
  id: Id;
  case_id?: Id; // absent: "In asteptare"
  created_at: string;
  status_description?: string;
  awb_label?: string; // PDF as Base64
  awb_status?: string;
  pickup_date?: string;
  // details only:
  service_details?: string;
  type_of_repair?: string;
  should_pickup?: 0 | 1; // 0 = pickup_date is the repair date
  email?: string;
  phone?: string;
  address?: string;
  city?: string;
  county?: string;
};
export type RepairRequestBody = {
  address: string;
  city: string;
  county: string;
  first_name: string;
  last_name: string;
  phone: string;
  email: string;
  order_id: string;
  service_details: string /* 30 to 1000 characters */;
  sku: string;
  pickup_date?: string;
};
