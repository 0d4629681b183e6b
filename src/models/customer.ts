import type {Flag, Id, Html} from './common';
import type {CarrierOffer} from './cart';

export type Customer = {
  id: number; // the same JSON type as in all voter lists of reviews and questions
  email: string;
  first_name: string;
  last_name: string;
  alias?: string;
  telephone?: string; // "0722123456"; missing or "" = checkout asks for an SMS validation first
  is_telephone_validated?: Flag;
  mfa_sms?: 0 | 1; // sign-in with an SMS code
  store_id?: number | null; // shopper: Store.id of the favourite store; consultant: Store.erp_id of the store
  sales_consultant_id?: Id | null; // set = store consultant
  type?: 'telesales' | string; // "telesales" = phone-sales agent
  guids?: {guid: string; is_main: boolean}[]; // the main one = client code (QR) and push identity
  has_promo?: unknown[]; // not empty = credit banners and promotional terms
  subscriptions?: boolean; // receives the newsletter
};

// The one address record: saved addresses, delivery and billing address of the cart, bodies of both
export type CustomerAddress = {
  id?: Id | null;
  customer_type?: 1 | 2; // 1 person, 2 company
  first_name?: string;
  last_name?: string;
  email?: string;
  telephone?: string;
  country?: string;
  country_code?: string; // "RO", or another two-letter code = address abroad
  region?: string;
  city?: string; // NAMES, spelled exactly as Region.name and City.name; abroad free text
  street?: string;
  zip_code?: string; // billing bodies send "000000" for an empty zip_code
  company?: string;
  company_fiscal_code?: string;
  company_reg_no?: string;
  company_bank?: string;
  company_iban?: string;
  default_billing?: boolean;
  default_shipping?: boolean; // only the boolean true counts
  saveAddress?: boolean; // only in the body of POST address: true from checkout, false from the account
  same_as_shipping?: boolean;
  // only in the cart:
  address_type?: 1 | 2; // 1 billing, 2 delivery
  store_location_id?: Id; // Store.erp_id: ship to store, reservation
  warehouse_id?: Id; // Store.erp_id: regional delivery
  same_day?: Flag;
  full_name?: string; // same-day delivery of a reservation
  delivery_date?: string | null; // "YYYY-MM-DD"
  delivery_method?: 'abroad_delivery';
  delivery_method_options?: CarrierOffer;
};

export type CompanyVatInfo = {
  is_valid: boolean;
  company_fiscal_code?: string;
  company?: string;
  company_reg_no?: string; // holding "-/-/-" = not filled
  street?: string;
  region?: string;
  city?: string; // matched with counties and localities without case and diacritics
};

export type NewsletterChoice = {
  id: Id;
  order: number; // shown by ascending order
  name: Html;
  description?: Html; // a description = info button
  name_checkout?: Html;
  description_checkout?: Html; // preferred in checkout
  subscribed: boolean; // checkout hides subscribed entries
  visible_in_checkout?: boolean; // false = hidden in checkout; absent = shown
};

export type CustomerDeviceLogin = {
  id: Id;
  is_current?: Flag;
  client_type: 'app' | string; // any other value = web browser
  os_name?: string;
  os_version?: string;
  browser_name?: string;
  browser_version?: string;
  city?: string;
  country_code?: string;
  ip: string;
  last_login?: string; // UTC, ISO 8601
};
