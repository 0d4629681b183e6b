import type {CarrierOffer} from './cart';
import type {Flag, Html, Id, PageMeta} from './common';

export type Customer = {
  id: number;
  email: string;
  first_name: string;
  last_name: string;
  alias?: string;
  telephone?: string; // "0722123456"
  is_telephone_validated?: Flag;
  mfa_sms?: Flag; // signs in with an SMS code too
  store_id?: number | null; // of a shopper: `Store.id` of the favourite store; of a consultant: `Store.erp_id`
  sales_consultant_id?: Id | null; // set: works in a store
  type?: 'telesales' | string; // telesales: sells by phone
  guids?: {guid: string; is_main: boolean}[]; // the main one is the client code
  has_promo?: unknown[]; // not empty: the credit provider's promotional terms apply
  subscriptions?: boolean; // receives the newsletter
};

/** A saved address, or the delivery or billing address of the cart. */
export type CustomerAddress = {
  id?: Id | null;
  customer_type?: 1 | 2; // `PersonType`
  first_name?: string;
  last_name?: string;
  email?: string;
  telephone?: string;
  country?: string;
  country_code?: string; // "RO"
  region?: string; // `Region.name`; free text abroad, as the city
  city?: string; // `City.name`
  street?: string;
  zip_code?: string;
  company?: string;
  company_fiscal_code?: string;
  company_reg_no?: string;
  company_bank?: string;
  company_iban?: string;
  default_billing?: boolean;
  default_shipping?: boolean;
  saveAddress?: boolean; // only when a new address is sent: true from checkout, false from the account
  same_as_shipping?: boolean;
  // only in the cart:
  address_type?: 1 | 2; // `AddressTypeEnum`
  store_location_id?: Id; // `Store.erp_id` of the store that hands the goods over
  warehouse_id?: Id; // `Store.erp_id` of the store that delivers in its region
  same_day?: Flag;
  full_name?: string; // who receives a same-day delivery
  delivery_date?: string | null; // "YYYY-MM-DD"
  delivery_method?: 'abroad_delivery';
  delivery_method_options?: CarrierOffer;
};

/** What the company register knows of a fiscal code. */
export type CompanyVatInfo = {
  is_valid: boolean;
  company_fiscal_code?: string;
  company?: string;
  company_reg_no?: string; // holds "-/-/-" when the register has none
  street?: string;
  region?: string; // places in the register's own spelling
  city?: string;
};

export type NewsletterChoice = {
  id: Id;
  order: number;
  name: Html;
  description?: Html;
  name_checkout?: Html; // texts that replace the above in checkout
  description_checkout?: Html;
  subscribed: boolean;
  visible_in_checkout?: boolean; // absent: visible
};

export type CustomerDeviceLogin = {
  id: Id;
  is_current?: Flag;
  client_type: 'app' | string; // else a browser
  os_name?: string;
  os_version?: string;
  browser_name?: string;
  browser_version?: string;
  city?: string;
  country_code?: string;
  ip: string;
  last_login?: string; // UTC, ISO 8601
};
export type DeviceLoginsPage = {
  data: {customer_device_logins: CustomerDeviceLogin[]; metadata: PageMeta};
};
