import type {RouteProp} from '@react-navigation/native';
import {useNavigation, useRoute} from '@react-navigation/native';
import type {NativeStackNavigationProp} from '@react-navigation/native-stack';

import type {SortOrder} from '@/constants/sorting';
import type {Id} from '@/models/common';
import type {FiltersData} from '@/models/filters';
import type {InStoreInvoice, RepairServiceItem} from '@/models/orders';
import type {PaymentFormData, PlacedOrder} from '@/models/payments';
import type {BundlesData, OfferSeller, ProductBenefit, ProductOffer, ResealedOffer} from '@/models/product';
import type {ReviewsSummary, ReviewsSummaryItem} from '@/models/reviews';
import type {ReservationDraft, ReservedProduct} from '@/models/stores';

import type {ScreenRoute} from './routes';

/** The filter part of a shop link: pairs of an attribute and its values. */
type FilterPathParams = {
  [
    segment in
      | 'categoryFilter'
      | 'categoryType'
      | `subCategoryFilter${1 | 2 | 3 | 4 | 5}`
      | `subCategoryType${1 | 2 | 3 | 4 | 5}`
  ]?: string;
};

/** The search from which a screen was opened, for analytics. */
type SearchTrackingParams = {
  fromSearch?: boolean;
  trackingOptions?: {searchTerm?: string; searchType?: string};
};

/** Opens without a transition. */
type TransitionParams = {withoutOpenTransition?: boolean};

export type ProductsScreenParams = FilterPathParams &
  TransitionParams &
  SearchTrackingParams & {
    categoryKey?: string;
    q?: string;
    catalogName?: string;
    fromListing?: boolean;
    fromProductPage?: boolean;
    fromPromotions?: boolean;
    onGoBack?: () => void;
    shouldSkipReload?: boolean;
    sellerId?: number;
    subCategoriesNumber?: number;
    withDelay?: boolean;
    popToTopOnBack?: boolean;
  };

/** If the category contains products, the other parameters are passed to the listing. */
export type SubCategoriesScreenParams = ProductsScreenParams & {
  /** The listing replaces this screen; otherwise it is opened above the catalogue. */
  withoutStackReset?: boolean;
  /** Opened from a brand's page, to which Back returns. */
  fromSiS?: boolean;
};

/** Reads the product from the store, where it is kept while its page is mounted. `isPrepay`: a top-up. */
type ProductPartParams = {productSKU: string; name?: string; isPrepay?: boolean};

/** The photos of a product's reviews. `productVariations`: what each variant is called, by its sku. */
type ReviewImagesParams = {
  productSKU: string;
  productId?: number;
  productVariations: Record<string, string[]>;
  reviewImages: {reviewId: string; imageUrl: string}[];
};

/** The parameters of all screens. Routes that aren't listed have none. */
type KnownParams = {
  ProductsScreen: ProductsScreenParams | undefined;
  SubCategoriesScreen: SubCategoriesScreenParams | undefined;
  ProductFilters:
    | (Pick<ProductsScreenParams, 'q' | 'categoryKey'> & {
        /** The listing's sort order, which is kept when the filters change. */
        sortOptions?: SortOrder;
        /** Called when the listing has been reloaded with new filters. */
        scrollToTopFlatlist?: (isApplied: boolean, filters: FiltersData) => void;
      })
    | undefined;
  ProductScreen: SearchTrackingParams & {
    productSKU: string;
    productName?: string;
    parentUrlKey?: string;
    urlKey?: string;
    anchor?: string;
    scrollToResealedSection?: boolean;
    scrollToConfigSection?: boolean;
    scrollToVariationsSection?: boolean;
  };
  ProductDetailsScreen: ProductPartParams;
  ProductSpecificationsScreen: ProductPartParams;
  /** `description` is the benefit's title. */
  ProductBenefitsScreen: {benefitItem: {description?: string; content?: ProductBenefit['content']}};
  PromoPacksScreen: {bundlesData: BundlesData; sellerInfo?: OfferSeller};
  /** The open-box offers of a product. */
  ResealedProductsScreen: {
    allResealedProducts: ResealedOffer[];
    productName?: string;
    imageURI?: string;
    resealedLabel?: ProductBenefit;
  };
  VendorsProductsScreen: {
    sku: string;
    productName?: string;
    productImage?: string;
    offers: ProductOffer[];
    specialCampaignIds?: number[];
    benefits?: ProductBenefit[];
  };
  /** The products to compare, or one for which the shop chooses the others. */
  CompareScreen: ProductPartParams | {skus: string[]};
  SelectStoreScreen: ReservedProduct;
  /** Without parameters it continues the reservation that was left for a password reset. */
  ReservationAuthScreen: ReservationDraft | undefined;
  /** `fromReservationAuth`: the customer has just signed in for it. */
  ReservationFormScreen: ReservationDraft & {fromReservationAuth?: boolean};
  ReservationSuccess: {reservation: {increment_id?: string}};
  MyReservationDetails: {id: Id};
  /** The page that explains a kind of extra service. */
  ServicesScreen: {url?: string; serviceType?: string};
  VendorPage: {url_key?: string} | undefined;
  VendorReviews: {sellerId: number; title?: string; reviewsSummaries?: ReviewsSummaryItem};
  /** `selectedRate`: only the reviews with so many stars. */
  ReviewsScreen: {
    productSKU: string;
    reviews: ReviewsSummary;
    rating: number;
    reviewsImages: {reviewId: string; imageUrl: string}[];
    selectedRate?: number;
  };
  ReviewImagesScreen: ReviewImagesParams;
  ReviewImageScreen: ReviewImagesParams & {selectedIndex: number};
  QuestionsScreen: {productSKU: string};
  /** `from`: the screen whose header opened the search. */
  SearchScreen: {from?: string} | undefined;
  BrandsScreen: {selectedBrand?: string} | undefined;
  /** `mfa_…`: continues a sign-in that requires an SMS code; see `openCodeStage`. */
  LoginScreen: {email?: string; mfa_phone?: string; mfa_requestId?: Id; showSmsField?: boolean} | undefined;
  /** The e-mail of the new account. */
  SuccessRegister: {email: string};
  RecoverPasswordScreen: {received_token?: string} | undefined;
  /** The customer is signed in, and has no phone number yet. */
  CartAuthScreen: {justWithPhoneValidation?: boolean} | undefined;
  TokenConfirmationScreen: {token?: string} | undefined;
  DeleteConfirmationScreen: {token?: string} | undefined;
  /** A page or text of the web shop. If it was opened by a link, the page comes from the route's path. */
  StaticPageScreen:
    {url?: string; title?: string; htmlSource?: string; injectedJavascript?: string} | undefined;
  /** A web page. If it was opened by a link, the page comes from the route's path. */
  WebViewScreen: {url?: string; title?: string; injectedJavascript?: string} | undefined;
  /** `openedAt`: when a button last opened the cart. */
  CartScreen: {openedAt?: number} | undefined;
  BasketScreen: {openedAt?: number} | undefined;
  /** A new order, and the data for paying it. Without an order, the last one paid by card is shown. */
  CartConfirmationScreen:
    | {
        order?: PlacedOrder;
        form_data?: PaymentFormData | null;
        adyenResultCode?: string | null;
        storeConsultantMode?: boolean;
        isCustomersOrder?: boolean;
        /** Result of the payment page, once it has ended. */
        paymentOutcome?: 'succeeded' | 'failed';
      }
    | undefined;
  /** `isUnclear`: nobody could tell whether the payment was made. */
  UnfinishedPaymentScreen: {isUnclear?: boolean} | undefined;
  /** The shop's path for paying an order again. */
  AdyenRetryPaymentScreen: {paymentPath?: string} | undefined;
  OrderDetailsScreen: {orderId: Id};
  /** Whoever comes from a page of the web shop knows the purchase's order number only. */
  OfflineOrderDetailsScreen: {order: Pick<InStoreInvoice, 'increment_id'> & Partial<InStoreInvoice>};
  /** A return request, by its id. */
  InitiateRequestDetailsScreen: {requestId: Id};
  /** The products of an order that can be returned. `source`: "offline" for a purchase in a store. */
  OrderProductsScreen: {orderId: Id; orderIncrementId: string; source: string};
  /** A repair request, by its id. */
  MyServiceDetailsScreen: {itemId: Id};
  /** The product to repair. */
  MyServiceFormProductScreen: {item: RepairServiceItem};
  ShopInShopScreen: {slug?: string} | undefined;
  ShopInShopCategoryScreen: {mainSlug?: string; categorySlug?: string} | undefined;
  /** A submenu of the account's information, by its title. */
  MyAccountStatic: {title: string};
  /** A content page of the shop; `path` is its name. */
  MyAccountStaticInfo: {path: string; title: string};
  ContactScreen: {feedback?: string; store_name?: string} | undefined;
  /** Open-box products: all of them, or those of a category. */
  ResealedListingScreen:
    (FilterPathParams & SearchTrackingParams & {categoryKey?: string; optionName?: string}) | undefined;
  PromotionsScreen:
    | (TransitionParams & {
        promoSlug?: string;
        promoLevel?: string;
        promoSecLevel?: string;
        filterType?: string;
      })
    | undefined;
};

export type RouteParams = Omit<Record<ScreenRoute, undefined>, keyof KnownParams> & KnownParams;

export const useAppNavigation = () => useNavigation<NativeStackNavigationProp<RouteParams>>();

export const useRouteParams = <Route extends keyof RouteParams>() =>
  useRoute<RouteProp<RouteParams, Route>>().params as Partial<NonNullable<RouteParams[Route]>> | undefined;
