import {CustomerTypeEnum} from './enums';

// Refusals of the gateway: the HTTP status of a failed request, or the `statusCode` of its body.
export const MAINTENANCE_STATUSCODE = 444;
export const FORBIDDEN_STATUS_CODE = 403; // the edge network refused the request
export const UNAUTHORIZED_STATUS_CODE = 401; // the customer's session has ended
export const NOT_FOUND_STATUS_CODE = 404;
export const CART_REDIRECT_STATUSCODE = 442; // the cart changed on the server during checkout
export const INACTIVE_CAMPAIGN_STATUSCODE = 404; // HTTP status only, of the campaign request only
/** Message of a request that got no answer. It is never shown: the connectivity notice covers it. */
export const NETWORK_INFO_ERROR_MESSAGE = 'Network Error';

// Maintenance
export const BLACKFRIDAY_THEME = 'blackfriday';
export const RETRY_TIME_BEFORE_CAMPAIGN = 300_000; // ms before the announced end
export const DISABLED_RETRY_DURATION = 60; // seconds

export const PHONE_VALIDATION_COUNTDOWN_SECONDS = 300;
export const OPEN_ANIMATION_DURATION = 300; // ms

// Limits and layout
export const SEARCH_MIN_LENGTH = 3;
export const MIN_LENGTH_VALIDATION = 3;
export const MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME = 3;
export const COMPARE_PRODUCTS_LIMIT = 4;
export const BOTTOM_TABS_HEIGHT = 65;

// Special catalogue items
export const GIFT_CARD_SKU = 'CARDCADOURETAIL';
export const DONATIE_FUNDATIE_SKU = 'DONATIEFUNDATIE';
export const SGR_TAX_CODE = 'SRVTAXASGR'; // packaging deposit
export const ZIVUZER_PRODUCT_TYPE_ID = 'zivuzer'; // prepaid top-ups
export const VIRTUAL_PRODUCT_TYPE_ID = 'virtual';
/** `attribute_set_id` values of services that are sold as products. */
export const VIRTUAL_SERVICE_IDS: readonly number[] = [9];
/** `url_key` values of the environment fund's trade-in services, offered apart from the other services. */
export const BUYBACK_KEYS: readonly string[] = ['preluare-buy-back-campanie-afm', 'rabla-afm'];
/** Stock types for which a list card offers reservation in a store. */
export const RESERVE_TO_STORE_STOCKS: readonly number[] = [0, 4];

// Listings
export const CatalogSearchSource = 'search';
export const CatalogCategorySource = 'category';
export const SUBCATEGORIES_DISPLAY_MODE = 'PAGE';
export const PRODUCTS_DISPLAY_MODE = 'PRODUCTS';
export const PRODUCTS_AND_PAGE_DISPLAY_MODE = 'PRODUCTS_AND_PAGE';

export const INDIVIDUAL_CUSTOMER_TYPE = CustomerTypeEnum.individual;
export const COMPANY_CUSTOMER_TYPE = CustomerTypeEnum.legalEntity;

export const MONTHS: readonly string[] = [
  'Ianuarie',
  'Februarie',
  'Martie',
  'Aprilie',
  'Mai',
  'Iunie',
  'Iulie',
  'August',
  'Septembrie',
  'Octombrie',
  'Noiembrie',
  'Decembrie',
];
export const WEEKEND_DAYS: readonly number[] = [0, 6]; // Sunday, Saturday
/** Amounts in lei, used when the server offers none. */
export const DONATION_VALUES: readonly number[] = [10, 50, 100];
export const REVIEW_TITLE_SUGGESTIONS: readonly string[] = [
  'Imi place',
  'Merita',
  'Bun',
  'Recomand',
  'Acceptabil',
];
