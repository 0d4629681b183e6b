import {ScreenRoutes, TabRoutes, UNUSED_ROUTES, type ScreenRoute, type TabRoute} from './routes';

/** Screens that exist in every tab and above the tabs, so that Back returns to the screen that opened them. */
export const COMMON_SCREENS: readonly ScreenRoute[] = [
  ScreenRoutes.Product,
  ScreenRoutes.BuyBackScreen,
  ScreenRoutes.PromoPacksScreen,
  ScreenRoutes.ResealedProductsScreen,
  ScreenRoutes.VendorPage,
  ScreenRoutes.VendorsProductsScreen,
  ScreenRoutes.NotificationsScreen,
  ScreenRoutes.PromotionsScreen,
  ScreenRoutes.SearchScreen,
  ScreenRoutes.ProductFilters,
  ScreenRoutes.BrandsScreen,
  ScreenRoutes.StaticPageScreen,
  ScreenRoutes.ShopsListScreen,
];

/** The cart screen that the cart tab holds depends on a remote flag. */
export const cartScreen = (oldCart: boolean) => (oldCart ? ScreenRoutes.Basket : ScreenRoutes.CartScreen);

const wholeAccountScreens: readonly ScreenRoute[] = [
  ScreenRoutes.MyAccountInformation,
  ScreenRoutes.MyAccountStatic,
  ScreenRoutes.MyAccountStaticInfo,
  ScreenRoutes.MyOrdersScreen,
  ScreenRoutes.OrderDetailsScreen,
  ScreenRoutes.OfflineOrderDetailsScreen,
  ScreenRoutes.MyReservations,
  ScreenRoutes.MyReservationDetails,
  ScreenRoutes.MyAddresses,
  ScreenRoutes.MyReviews,
  ScreenRoutes.NotificationsSettings,
  ScreenRoutes.BiometricSettingsScreen,
  ScreenRoutes.SecurityScreen,
  ScreenRoutes.FinanceScreen,
  ScreenRoutes.MyServiceListScreen,
  ScreenRoutes.MyServiceDetailsScreen,
  ScreenRoutes.MyServiceFormProductScreen,
  ScreenRoutes.GeneralInformationScreen,
  ScreenRoutes.TeleSalesScreen,
  ScreenRoutes.MyAccountSettingsScreen,
];

/** Account screens that cover the tab bar. */
export const AccountStackWihtoutTabScreen: readonly ScreenRoute[] = [
  ...wholeAccountScreens,
  ScreenRoutes.ShopsListScreen,
];

/** The screens of each tab. The first one is its initial screen. */
export const TAB_SCREENS: Readonly<Record<TabRoute, readonly ScreenRoute[]>> = {
  [TabRoutes.HomeTab]: [
    ScreenRoutes.Home,
    ScreenRoutes.ProductsSubCategories,
    ScreenRoutes.Products,
    ScreenRoutes.ResealedListingScreen,
    ScreenRoutes.ShopInShopScreen,
    ScreenRoutes.ShopInShopCategoryScreen,
    ScreenRoutes.TeleSalesScreen,
    ScreenRoutes.ContactScreen,
  ],
  [TabRoutes.ProductsTab]: [
    ScreenRoutes.ProductsCategories,
    ScreenRoutes.ProductsSubCategories,
    ScreenRoutes.Products,
    ScreenRoutes.ResealedListingScreen,
  ],
  [TabRoutes.BasketTab]: [ScreenRoutes.Basket, ScreenRoutes.CartScreen, ScreenRoutes.Products],
  [TabRoutes.FavoritesTab]: [ScreenRoutes.Favourites, ScreenRoutes.Products],
  [TabRoutes.MyAccountTab]: [
    ScreenRoutes.MyAccount,
    ...wholeAccountScreens,
    ScreenRoutes.Products,
    ScreenRoutes.ContactScreen,
    ScreenRoutes.AppearenceScreen,
  ],
};

const tabs = Object.values(TabRoutes);

export const tabHolds = (tab: TabRoute, route: ScreenRoute) =>
  TAB_SCREENS[tab].includes(route) || COMMON_SCREENS.includes(route);

export const firstTabHolding = (route: ScreenRoute) => tabs.find(tab => tabHolds(tab, route));

const UNUSED: readonly ScreenRoute[] = UNUSED_ROUTES;

/** The screens of the root stack, which lie above the tabs: those without a tab, and those to which they lead. */
export const SCREENS_ABOVE_TABS: readonly ScreenRoute[] = [
  ...Object.values(ScreenRoutes).filter(route => !firstTabHolding(route) && !UNUSED.includes(route)),
  ...COMMON_SCREENS,
  ScreenRoutes.Products,
  ScreenRoutes.ProductsSubCategories,
  ScreenRoutes.MyAddresses,
];
