import type {Flag, Id, Num} from './common';

export type ScheduleEntry = {
  // seven entries, Monday first
  day: '1' | '2' | '3' | '4' | '5' | '6' | '7'; // TEXT, 1 = Monday
  day_name: string; // "Luni" to "Duminica"
  opening_hours: string;
  closing_hours: string; // "10:00", or "-" when closed
};

export type Store = {
  id: number; // compared strictly: a number everywhere
  erp_id: number; // back-office code: cart, orders and consultants use it (see "One world" in README.md)
  name: string; // cards show it in capitals
  meta_title: string; // marker on the map; may be ""
  address: string;
  latitude: string;
  longitude: string; // TEXT with decimal degrees
  region_id: number; // Region.id
  region_name: string; // Region.name; case may differ, diacritics may not
  customer_ship_to_store: Flag; // takes ship-to-store orders. The picker offers only counties with at least one such store
  schedule?: ScheduleEntry[];
  phone: string; // may hold dots and blanks, "0232.111.222"
  first_name: string;
  last_name: string; // store manager
  credit_emails?: string; // shown to consultants
};
export type StockStore = Store & {qty: number}; // units of one product in that store

export type Region = {id: number; name: string; url_key: string}; // name WITH diacritics, ş and ţ with cedilla; url_key without: "Bucuresti"
export type City = {id: number; name: string; url_key?: string};

export type ReservationRequest = {
  customer_email: string;
  customer_firstname: string;
  customer_lastname: string;
  customer_phone: string; // as typed
  product_sku: string;
  resealed_code?: string;
  store_location_id: number; // Store.id here, not erp_id
  reservation_subscribe_newsletter?: boolean; // guests only
};
export type Reservation = {
  id: Id;
  increment_id: string;
  created_at: string /* "2024-03-05T10:20:00" */;
  store: {name: string};
  items: {
    product_sku: string;
    product_name: string;
    qty_ordered: Num;
    selling_price: Num;
    additional_data?: {image_url?: string; resealed_code?: string};
  }[]; // only the first shows
};
