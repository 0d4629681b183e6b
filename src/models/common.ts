import type {Cart} from './cart';

export type Flag = boolean | 0 | 1; // answers hold either form
export type Num = number | string; // an amount in lei: 1299 or "1299.00"
export type Id = number | string;
export type Html = string;

/** Where a page of a list stands. Pages count from 1. */
export type PageMeta = {current_page: number; total_pages: number};

export type ItemsPage<Item> = {data: {items: Item[]; metadata: PageMeta}};

/** What a refused request answers. */
export type ErrorBody = {
  message?: string;
  messages?: string[];
  statusCode?: number;
  error?: string;
  cart?: Cart; // after a refused change of quantity: the cart as it stands
  token?: string; // of a sign-in at checkout that succeeded but changed the cart
  data?: {token: string}; // the same after its SMS code
};

/** The shop is closed for maintenance or ahead of a campaign, or this version of the app is too old for it. */
export type MaintenanceBody = {
  message?: string; // one that holds "actualizezi" asks for an update of the app
  ends_at?: string; // "2025-11-06 07:00:00", always at +02:00
  is_campaign?: 0 | 1;
  theme?: 'blackfriday';
};

/** The edge network refuses this device. */
export type BlockedBody = {'reference error'?: string; 'client IP'?: string};
