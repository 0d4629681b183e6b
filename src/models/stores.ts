import type {Flag, Id, Num} from './common';

export type ScheduleEntry = {
  day: '1' | '2' | '3' | '4' | '5' | '6' | '7'; // Monday is 1
  day_name: string; // "Luni"
  opening_hours: string; // "10:00", or "-" on a day when the store is closed
  closing_hours: string;
};

export type Store = {
  id: number;
  erp_id: number; // the back office's number, by which carts, orders and consultants name the store
  name: string;
  meta_title: string; // its name on the map; may be empty
  address: string;
  latitude: string; // decimal degrees
  longitude: string;
  region_id: number; // `Region.id`
  region_name: string; // `Region.name`, but for the letter case
  customer_ship_to_store: Flag; // orders can be sent there
  schedule?: ScheduleEntry[];
  phone: string; // "0232.111.222"
  first_name: string; // of the manager
  last_name: string;
  credit_emails?: string; // for consultants
};
export type StockStore = Store & {qty?: number}; // pieces of one product

export type Region = {id: number; name: string; url_key: string}; // "Bucureşti" (cedillas), "Bucuresti"
export type City = {id: number; name: string; url_key?: string};

export type ReservationRequest = {
  customer_email: string;
  customer_firstname: string;
  customer_lastname: string;
  customer_phone: string;
  product_sku: string;
  resealed_code?: string;
  store_location_id: number; // `Store.id`, though carts mean `erp_id` by it
  reservation_subscribe_newsletter?: boolean; // asked of guests
};
/** The product to reserve. An open-box unit has a code. */
export type ReservedProduct = Pick<ReservationRequest, 'product_sku' | 'resealed_code'>;
/** The product and the store that was chosen for it. */
export type ReservationDraft = ReservedProduct & Pick<ReservationRequest, 'store_location_id'>;
export type Reservation = {
  id: Id;
  increment_id: string;
  created_at: string;
  store: {name: string};
  items: {
    product_sku: string;
    product_name: string;
    qty_ordered: Num;
    selling_price: Num;
    additional_data?: {image_url?: string; resealed_code?: string};
  }[]; // a single one
};
