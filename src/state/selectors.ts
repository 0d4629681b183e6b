/*
 * Reads values out of the root state for the rest of the program. Plain selectors return what a
 * slice holds, so their result keeps its identity until that slice replaces the value. Selectors
 * for one product take the sku first and return a function of the state. Where a fallback list is
 * needed, the shared constant stands in, because a new array on each call would look like a
 * change.
 */
import type {RootState} from './rootReducer';

/** A constant for missing lists, so that components don't re-render. */
const nothing: never[] = [];

/**
 * The result changes with every change in any slice, so a narrower selector is better wherever one
 * will do.
 */
export const allState = (state: RootState) => state;

// General
export const getMaintenanceState = (state: RootState) => state.generalInfo.maintenanceState;
export const getAkamaiBlocked = (state: RootState) => state.generalInfo.akamaiBlocked;
export const getStartupState = (state: RootState) => state.generalInfo.startUpState;
/**
 * The takeover check reads the time of the last check and the last slug from here, and writes the
 * new time and the pending slug back.
 */
export const getTakeoverState = (state: RootState) => state.generalInfo.takeoverState;
/**
 * Belongs to the general slice alone. Listings, products and comparison keep flags of their own,
 * so false here doesn't mean that nothing is loading.
 */
export const getLoadingState = (state: RootState) => state.generalInfo.loading;
export const getLoadingSkuState = (state: RootState) => state.generalInfo.loadingSku;
export const getIsFlatMenu = (state: RootState) => state.generalInfo.isFlatMenu;
export const getProductsViewMode = (state: RootState) => state.generalInfo.productsViewMode;
/**
 * Separate from `answeredTerm` in the suggestions, which is the text of the last finished request.
 * The two needn't match.
 */
export const getSearchingKeyword = (state: RootState) => state.generalInfo.searchingKeyword;
export const getSearchingModalState = (state: RootState) => state.generalInfo.searchingModalOn;
export const getTabNavigatorState = (state: RootState) => state.generalInfo.displayTabNavigator;
export const getTrackingPermissionStatus = (state: RootState) => state.generalInfo.trackingStatus;
export const getReviewApp = (state: RootState) => state.generalInfo.showReviewApp;
export const getOrderId = (state: RootState) => state.generalInfo.orderId;
export const getCommunicationMenuName = (state: RootState) => state.generalInfo.communicationMenuName;

// Home and promotions
export const getProductFeeds = (state: RootState) => state.productFeeds;
/**
 * Feeds and banners are in different slices with a loading flag each, so one can be ready before
 * the other.
 */
export const getHomeFeedLoading = (state: RootState) => state.productFeeds.feedLoading;
export const getHomeBanners = (state: RootState) => state.homeData.banners;
export const getHomeBannersLoading = (state: RootState) => state.homeData.bannersLoading;
/**
 * Can be empty. The takeover check reads it straight after its request and tests it before using
 * the slug.
 */
export const getPromotionCampaignInfoState = (state: RootState) => state.promotionData.campaign;
export const getPromotionFetching = (state: RootState) => state.promotionData.fetching;

// Session
/** Not null exactly while a customer is signed in. */
export const getAuthInfoState = (state: RootState) => state.authInfo.customer_data;

// Listings
export const getProductsListState = (state: RootState) => state.productsList.products;
export const getProductsLoading = (state: RootState) => state.productsList.isLoading;
export const getHasProductsListFailed = (state: RootState) => state.productsList.hasFailed;
/**
 * A flag of its own beside `isLoading`: a caller that wants to know about both kinds of loading
 * has to read both.
 */
export const getIsAppendingProducts = (state: RootState) => state.productsList.isAppending;
export const getProductsListMetaState = (state: RootState) => state.productsList.meta;
export const getProductsListBreadcrumbsState = (state: RootState) => state.productsList.breadcrumbs;
export const getProductListRequestUrl = (state: RootState) => state.productsList.requestUrl;
export const getProductListSource = (state: RootState) => state.productsList.source;
export const getFiltersLayeredNavigation = (state: RootState) => state.filtersList.layeredNavigation;
/**
 * A second name for the same function, so both give the same result.
 */
export const getLayeredNavigation = getFiltersLayeredNavigation;
export const getSelectedFilters = (state: RootState) => state.filtersList.selectedFilters;
export const getFiltersLoading = (state: RootState) => state.filtersList.isLoading;
/**
 * The list and its filters are fetched by separate watchers, and each slice keeps its own request
 * URL. Don't take this one for the URL of the products.
 */
export const getFiltersRequestUrl = (state: RootState) => state.filtersList.requestUrl;

// Products
export const getProductInfoStateBySku = (sku: string) => (state: RootState) =>
  state.productInfo.products[sku];
/**
 * Each step is optional: the result is undefined for an unknown sku, for an entry without a
 * product, and for a product without `info`. The selectors below that build on
 * `getProductInfoStateBySku` accept a missing entry in the same way.
 */
export const getProductDetailsSpecificationsStateBySku = (sku: string) => (state: RootState) =>
  getProductInfoStateBySku(sku)(state)?.product?.info?.groups;
export const getProductDetailsDescriptionStateBySku = (sku: string) => (state: RootState) =>
  getProductInfoStateBySku(sku)(state)?.product?.description;
/** A prepaid top-up has no attribute groups: its specifications screen shows the description. */
export const getPrepayProductDetailsSpecificationsStateBySku = getProductDetailsDescriptionStateBySku;
export const getConfigurableOptions = (sku: string) => (state: RootState) =>
  getProductInfoStateBySku(sku)(state)?.product?.configurable_options;
/**
 * Undefined, not false, for a sku without an entry. Test whether it is truthy instead of comparing
 * it with false.
 */
export const getProductLoadingStateBySku = (sku: string) => (state: RootState) =>
  getProductInfoStateBySku(sku)(state)?.loading;
/**
 * Undefined for a sku without an entry, so a product that was never requested doesn't count as
 * failed.
 */
export const getProductFailedStateBySku = (sku: string) => (state: RootState) =>
  getProductInfoStateBySku(sku)(state)?.productFailed;
/**
 * Reviews have a slice of their own: they can be there while the product's details are missing,
 * and the reverse.
 */
export const getProductReviewsStateBySku = (sku: string) => (state: RootState) =>
  state.productReviews.reviews[sku];
/**
 * A second map beside `reviews`, so one sku can have an entry in both, in either, or in neither.
 */
export const getRefinedProductReviewsBySku = (sku: string) => (state: RootState) =>
  state.productReviews.refinedReviews[sku];
export const getReviewsTypeState = (state: RootState) => state.reviewTypes.items;
export const getProductQuestionsStateBySku = (sku: string) => (state: RootState) =>
  state.productQuestions.questions[sku];
/**
 * A sku without an entry gives false. Not loading therefore doesn't prove that the products have
 * arrived: the lists below can still be undefined.
 */
export const getOtherProductsLoadingStateBySku = (sku: string) => (state: RootState) =>
  state.otherProducts.otherProducts[sku]?.loading ?? false;
/**
 * This list and the next three come from one entry for the sku and share the loading flag above.
 */
export const getUpSellStateBySku = (sku: string) => (state: RootState) =>
  state.otherProducts.otherProducts[sku]?.upSellProducts;
export const getAlsoBoughtStateBySku = (sku: string) => (state: RootState) =>
  state.otherProducts.otherProducts[sku]?.alsoBoughtProducts;
export const getCrossSellTabsBySku = (sku: string) => (state: RootState) =>
  state.otherProducts.otherProducts[sku]?.crossSellTabs;
export const getBoughtTogetherProductsBySku = (sku: string) => (state: RootState) =>
  state.otherProducts.otherProducts[sku]?.boughtTogetherProducts;
/**
 * A sku without an entry counts as zero, so callers can use the result as a number at once.
 */
export const getProductObserversBySku = (sku: string) => (state: RootState) =>
  state.dataObservers.products[sku] ?? 0;
export const getHistoryState = (state: RootState) => state.historyList.history;

// Search
export const getSearchSuggestionsState = (state: RootState) => state.searchSuggestions;
/**
 * Clearing the suggestions leaves this slice as it is; only its own actions change it.
 */
export const getSearchHistory = (state: RootState) => state.searchHistory;

// Cart and checkout
export const getCartInfoState = (state: RootState) => state.cartInfo;
/**
 * Narrower than the whole cart: a reader of the message isn't affected when other parts of the
 * cart change.
 */
export const getCartErrorMessage = (state: RootState) => state.cartInfo.errorMessage;
export const getDonationInfoState = (state: RootState) => state.cartInfo.donationInfo;
/**
 * A slice separate from `cartInfo`, so a change here doesn't replace the cart's state.
 */
export const getCartSelection = (state: RootState) => state.cartSelection;

// Stores
export const getStoresInfoState = (state: RootState) => state.storesInfo.stores ?? nothing;
/**
 * The slice as it is. Its `stores` can be missing, whereas `getStoresInfoState` puts the constant
 * empty list in its place.
 */
export const getStoresState = (state: RootState) => state.storesInfo;

// Favourites and comparison
export const getHasWishlistFailed = (state: RootState) => state.wishlistInfo.hasWishlistFailed;
/**
 * The inner value, not the slice of the same name. The failure flag, the ids and the error stand
 * beside it.
 */
export const getWishlistInfoState = (state: RootState) => state.wishlistInfo.wishlistInfo;
export const getWishlistIdsInfoState = (state: RootState) => state.wishlistInfo.wishlistIDs;
export const getWishlistError = (state: RootState) => state.wishlistInfo.addWishlistError;
export const getCompareProductsState = (state: RootState) => state.compareProductsInfo.compareProducts;
export const getCompareProductsErrorMessage = (state: RootState) => state.compareProductsInfo.errorMessage;
export const getCompareProductLoadingState = (state: RootState) => state.compareProductsInfo.isLoading;

// Reservation, addresses, preferences
export const getReservationInfo = (state: RootState) => state.reservation.reservationInfo;
/**
 * Reads through `reservationInfo` without a check, so the slice must hold an object there at all
 * times.
 */
export const getReservationStore = (state: RootState) => state.reservation.reservationInfo.store_location_id;
export const getReturnToReservationFlow = (state: RootState) => state.reservation.returnToScreen;
/**
 * Null unless a client is chosen. `getKnownAddresses` relies on that to fall back to the account
 * itself.
 */
export const getConsultantModeCustomer = (state: RootState) =>
  state.accountInfo.consultantModeCustomer ?? null;
/** The addresses for orders; for consultants, those of the client. Undefined until they have loaded. */
export const getKnownAddresses = (state: RootState) =>
  (getConsultantModeCustomer(state) ?? state.accountInfo).addresses;
/**
 * Gives the same empty list for "none" and for "not loaded yet"; use `getKnownAddresses` to tell
 * them apart. If a client is chosen whose addresses are missing, the result is empty and not the
 * consultant's own addresses.
 */
export const getAddressesState = (state: RootState) => getKnownAddresses(state) ?? nothing;
/** The signed-in customer's own addresses, also for consultants. */
export const getOwnAddresses = (state: RootState) => state.accountInfo.addresses;
export const getUserPreferencesCurrency = (state: RootState) => state.userPreferences.currency;

// Settings of the website
export const getGlobalConfig = (state: RootState) => state.globalConfig.globalConfig;
/**
 * Stands beside `globalConfig` in the slice, not inside it, as do the other settings below.
 */
export const getContactInfoConfig = (state: RootState) => state.globalConfig.contactInfo;
export const getTeleSalesInfoConfig = (state: RootState) => state.globalConfig.teleSalesConfig;
export const getAdyenConfig = (state: RootState) => state.globalConfig.adyenConfig;
export const getBuyBackConfig = (state: RootState) => state.globalConfig.buyBackConfig;
/**
 * A selector like the others, although its name reads like an action.
 */
export const newNotification = (state: RootState) => state.globalConfig.newNotification;
