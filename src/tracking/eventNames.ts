/**
 * Holds the names that events, their campaign parameters and the query keys of campaign links have
 * outside the code, with two fixed parameter values. The objects are declared as const, so each
 * value keeps its own literal type instead of string. Changing a value changes what is reported or
 * read from links, while a key is only the name used in code.
 */
export const FirebaseEvent = {
  campaignDetails: 'campaign_details',
  appOpen: 'app_open',
  addToCart: 'add_to_cart',
  removeFromCart: 'remove_from_cart',
  viewCart: 'view_cart',
  beginCheckout: 'begin_checkout',
  addShippingInfo: 'add_shipping_info',
  addPaymentInfo: 'add_payment_info',
  purchase: 'purchase',
  addToWishlist: 'add_to_wishlist',
  removeFromWishlist: 'remove_from_wishlist',
  selectItem: 'select_item',
  viewItemList: 'view_item_list',
  viewItem: 'view_item',
  viewPromotion: 'view_promotion',
  selectPromotion: 'select_promotion',
  screenView: 'screen_view',
  emailSignup: 'email_signup',
  login: 'login',
  sign_up: 'sign_up',
  sortInteractions: 'sort_interactions',
  filterInteractions: 'filter_interactions',
  searchOpen: 'search_open',
  viewSearchResults: 'view_search_results',
} as const;

/**
 * UTMCampaignParams has these same keys, so a query value can be matched to its parameter by key.
 * CqCampaignParams has no medium.
 */
export const FirebaseParam = {
  source: 'source',
  medium: 'medium',
  campaign: 'campaign',
  term: 'term',
  content: 'content',
} as const;

/** Query keys of campaign links. */
export const UTMCampaignParams = {
  source: 'utm_source',
  medium: 'utm_medium',
  campaign: 'utm_campaign',
  term: 'utm_term',
  content: 'utm_content',
  gclid: 'gclid',
} as const;

/** Query keys of a second campaign tool, read where the usual ones are missing. */
export const CqCampaignParams = {
  source: 'cq_src',
  content: 'cq_con',
  term: 'cq_term',
  campaign: 'cq_cmp',
  gclid: 'gclid',
} as const;

export const CURRENCY_CODE_PARAM_VALUE = 'RON';
export const MOBILE_APP_AFFILIATION_PARAM_VALUE = 'Mobile App';
