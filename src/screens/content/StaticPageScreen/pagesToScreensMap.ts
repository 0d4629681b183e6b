import type {PageBridgeMessage} from '@/models/content';
import {readLink} from '@/navigation/linkState';
import type {RouteParams} from '@/navigation/routeParams';
import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';

type PageParams = NonNullable<PageBridgeMessage['eventData']['pageParams']>;

interface ScreenTarget {
  name: ScreenRoute;
  params?: {path?: string; [name: string]: unknown};
  /** Opens for signed-in customers only; a guest stays on the shop's page. */
  mustBeLogged?: boolean;
  /** A listing: its `path` holds the filters, so it is opened as a link. */
  isCatalog?: boolean;
  inProductsTab?: boolean;
}

/** "unsupported" pages have no screen in the app and stay in the web view. */
export type PageScreenTarget = ScreenTarget | 'unsupported';

interface Page extends PageParams {
  pagePathname: string | undefined;
  /** Skus of the comparison list. */
  skus: string[];
}

const screen =
  <Route extends ScreenRoute>(
    name: Route,
    params?: (page: Page) => RouteParams[Route],
    kind?: Pick<ScreenTarget, 'mustBeLogged'>,
  ) =>
  (page: Page): ScreenTarget => ({name, params: params?.(page), ...kind});

const customerScreen = <Route extends ScreenRoute>(
  name: Route,
  params?: (page: Page) => RouteParams[Route],
) => screen(name, params, {mustBeLogged: true});

const listing =
  (name: ScreenRoute, kind?: Pick<ScreenTarget, 'inProductsTab'>) =>
  ({categoryUrlKey, pagePathname}: Page): ScreenTarget => ({
    name,
    params: {categoryKey: categoryUrlKey, path: pagePathname},
    isCatalog: true,
    ...kind,
  });

const cart = screen(ScreenRoutes.CartScreen);
const home = screen(ScreenRoutes.Home);
const stores = screen(ScreenRoutes.StoresWrapper);
const signIn = screen(ScreenRoutes.Login);
const profile = customerScreen(ScreenRoutes.MyAccountInformation);
const addresses = customerScreen(ScreenRoutes.MyAddresses);
const returns = customerScreen(ScreenRoutes.ReturnProductsScreen);

const campaign = screen(ScreenRoutes.PromotionsScreen, ({campaignUrlKey, campaignCategorySegments = []}) => ({
  promoSlug: campaignUrlKey,
  promoLevel: campaignCategorySegments[0],
  promoSecLevel: campaignCategorySegments[1],
}));

/** Filters, such as "brand/apple", follow the searched term as they do in a link. */
const searchOf = (term = '', filters?: string) =>
  filters ? readLink(`/cauta/${encodeURIComponent(term)}/${filters.replace(/^\/+/, '')}`)?.params : {q: term};

/** The screens of the web shop's pages, by the names that the pages have there. */
const SCREENS: Record<string, (page: Page) => ScreenTarget> = {
  account: screen(ScreenRoutes.MyAccount),
  'account/login': signIn,
  'account/password/forgot': signIn,
  'account/edit': profile,
  'account/password/change': profile,
  'account/phone-number/add': profile,
  'account/address/add': addresses,
  'account/address/edit': addresses,
  'account/addresses': addresses,
  'account/payment/saved-cards': customerScreen(ScreenRoutes.PayUCards),
  'account/subscriptions': screen(ScreenRoutes.NotificationsSettings),
  'account/order/offline': customerScreen(ScreenRoutes.OfflineOrderDetailsScreen, ({orderId = ''}) => ({
    order: {increment_id: String(orderId)},
  })),
  'account/order/online': customerScreen(ScreenRoutes.OrderDetailsScreen, ({orderId = ''}) => ({orderId})),
  'account/order/difference': customerScreen(ScreenRoutes.TwoXDifference),
  'account/order/return': returns,
  'account/order/return/create': returns,
  'account/orders/returns': returns,
  'account/orders': customerScreen(ScreenRoutes.MyOrdersScreen),
  'account/security': customerScreen(ScreenRoutes.SecurityScreen),
  'account/product/reviews': customerScreen(ScreenRoutes.MyReviews),
  'account/vouchers': customerScreen(ScreenRoutes.Vouchers),
  'account/products/wishlist': screen(ScreenRoutes.Favourites),
  'account/email/change/confirm': screen(ScreenRoutes.TokenConfirmationScreen, ({changeToken}) => ({
    token: changeToken,
  })),
  'account/delete/confirm': screen(ScreenRoutes.DeleteConfirmationScreen, ({deleteToken}) => ({
    token: deleteToken,
  })),
  'account/password/reset': screen(ScreenRoutes.RecoverPassword, ({resetToken}) => ({
    received_token: resetToken,
  })),
  'checkout/cart': cart,
  'checkout/account': cart,
  'checkout/details': cart,
  'checkout/summary': cart,
  'checkout/complete': cart,
  'catalog/product': screen(ScreenRoutes.Product, ({productSku = ''}) => ({productSKU: productSku})),
  'catalog/category': listing(ScreenRoutes.ProductsSubCategories, {inProductsTab: true}),
  'catalog/resealed/category': listing(ScreenRoutes.ResealedListingScreen),
  'catalog/resealed': screen(ScreenRoutes.ResealedListingScreen),
  'catalog/search': screen(ScreenRoutes.Products, ({searchTerm, searchFiltersUrlKey}) => ({
    ...searchOf(searchTerm, searchFiltersUrlKey),
    catalogName: searchTerm,
    popToTopOnBack: true,
    fromSearch: true,
  })),
  'catalog/brands': screen(ScreenRoutes.BrandsScreen),
  'catalog/products/compare': screen(ScreenRoutes.CompareScreen, ({skus}) => ({skus})),
  'catalog/promo': screen(ScreenRoutes.PromotionsScreen),
  'catalog/promo/campaign': campaign,
  'catalog/promo/campaign/category': campaign,
  'catalog/gift-card': screen(ScreenRoutes.BuyGiftCardScreen),
  shop: screen(ScreenRoutes.ShopInShopScreen, ({shopUrlKey}) => ({slug: shopUrlKey})),
  'shop/category': screen(ScreenRoutes.ShopInShopCategoryScreen, ({shopUrlKey, categoryUrlKey}) => ({
    mainSlug: shopUrlKey,
    categorySlug: categoryUrlKey?.replace(/^\//, ''),
  })),
  'customer-support/contact': screen(ScreenRoutes.ContactScreen),
  financing: screen(ScreenRoutes.FinanceScreen),
  home,
  'mobile-app': home,
  store: stores,
  stores,
  'stores/region': stores,
};

/** The screen that shows in the app what a page of the web shop shows. */
export const pagesToScreensMap = (
  pageName: string,
  pagePathname: string | undefined,
  pageParams: PageParams | undefined,
  skus: string[],
): PageScreenTarget =>
  Object.hasOwn(SCREENS, pageName) ? SCREENS[pageName]({...pageParams, pagePathname, skus}) : 'unsupported';
