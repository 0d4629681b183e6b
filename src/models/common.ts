import type {Cart} from './cart';

export type Flag = boolean | 0 | 1; // the app takes both forms, unless the type says 0 | 1 or boolean: then send exactly that
export type Num = number | string; // an amount in lei: a number, or a text such as "1299.00"
export type Id = number | string;
export type Html = string;

export type ErrorBody = {
  message?: string;
  messages?: string[];
  statusCode?: number;
  error?: string;
  cart?: Cart; // quantity changes: replaces the stored cart
  token?: string;
  data?: {token: string}; // 442 at the checkout sign-in and its SMS code
};
export type MaintenanceBody = {
  // 444
  message?: string; // "" = built-in text. Holding "actualizezi" = forced update, the button opens the app store
  ends_at?: string; // "2025-11-06 07:00:00", always read as +02:00; the retry button shows 300 s earlier, absent = at once
  is_campaign?: 0 | 1; // the NUMBER 1 = campaign picture
  theme?: 'blackfriday'; // dark look
};
export type BlockedBody = {'reference error'?: string; 'client IP'?: string}; // 403; keys with a blank; both absent = no box
