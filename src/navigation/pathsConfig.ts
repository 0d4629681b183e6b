import {ScreenRoutes, TabRoutes, type ScreenRoute, type TabRoute} from './routes';

export type LinkTarget = {
  /** ":name" is one segment, ":name?" one or none, ":name+" all that follow; "*" is any number of them. */
  pattern: string;
  /** Undefined for screens of the root stack. */
  tab?: TabRoute;
  /** Undefined for the tab's first screen. */
  screen?: ScreenRoute;
  /**
   * The parameters that a screen accepts from a link's query. All others are dropped, because anybody can write a
   * link, and the screens for web pages have parameters for addresses and scripts.
   */
  query?: readonly string[];
};

const FILTER_PATH = [
  ':categoryFilter?/:categoryType?',
  ...[1, 2, 3, 4, 5].map(level => `:subCategoryFilter${level}?/:subCategoryType${level}?`),
].join('/');

/** The screens of the web shop's paths. */
export const PathsConfig: readonly LinkTarget[] = [
  {pattern: 'cont/resetare-parola/:received_token', screen: ScreenRoutes.RecoverPassword},
  {pattern: 'cont/modificare-email/:token', screen: ScreenRoutes.TokenConfirmationScreen},
  {pattern: 'cont/confirmare-stergere-cont/:token', screen: ScreenRoutes.DeleteConfirmationScreen},
  {pattern: 'newsletter/dezabonare', screen: ScreenRoutes.UnsubscribedScreen},
  {pattern: 'magazine', screen: ScreenRoutes.StoresWrapper},

  {pattern: 'home', tab: TabRoutes.HomeTab, screen: ScreenRoutes.Home},
  {pattern: '*/pag/:param?', tab: TabRoutes.HomeTab, screen: ScreenRoutes.StaticPageScreen},
  {pattern: 'pag/:param', tab: TabRoutes.HomeTab, screen: ScreenRoutes.StaticPageScreen},
  {
    pattern: 'promo/:promoSlug?/:promoLevel?/:promoSecLevel?/:filterType?',
    tab: TabRoutes.HomeTab,
    screen: ScreenRoutes.PromotionsScreen,
  },
  {pattern: 'shop/:slug', tab: TabRoutes.HomeTab, screen: ScreenRoutes.ShopInShopScreen},
  {
    pattern: 'shop/:mainSlug/:categorySlug+',
    tab: TabRoutes.HomeTab,
    screen: ScreenRoutes.ShopInShopCategoryScreen,
  },
  {pattern: 'branduri/:selectedBrand?', tab: TabRoutes.HomeTab, screen: ScreenRoutes.BrandsScreen},
  {pattern: 'vendor/:url_key?', tab: TabRoutes.HomeTab, screen: ScreenRoutes.VendorPage},
  {
    pattern: `resigilate/:optionName?/${FILTER_PATH}`,
    tab: TabRoutes.HomeTab,
    screen: ScreenRoutes.ResealedListingScreen,
  },

  {
    pattern: `:categoryKey/cpl/:optionName?/${FILTER_PATH}`,
    tab: TabRoutes.ProductsTab,
    screen: ScreenRoutes.ProductsSubCategories,
  },
  {pattern: ':urlKey/cpd/:productSKU/:anchor?', tab: TabRoutes.ProductsTab, screen: ScreenRoutes.Product},
  {
    pattern: `cauta/:pathFilter?/${FILTER_PATH}`,
    tab: TabRoutes.ProductsTab,
    screen: ScreenRoutes.Products,
    query: ['q'],
  },
  {
    pattern: `resigilate/:categoryKey/cpl/:optionName?/${FILTER_PATH}`,
    tab: TabRoutes.ProductsTab,
    screen: ScreenRoutes.ResealedListingScreen,
  },

  {pattern: 'favorite', tab: TabRoutes.FavoritesTab},
  {pattern: 'cos-cumparaturi/', tab: TabRoutes.BasketTab},
  {pattern: 'cont/*', tab: TabRoutes.MyAccountTab, screen: ScreenRoutes.MyAccount},
  {pattern: 'cont', tab: TabRoutes.MyAccountTab, screen: ScreenRoutes.MyAccount},
  {
    pattern: 'contact',
    tab: TabRoutes.MyAccountTab,
    screen: ScreenRoutes.ContactScreen,
    query: ['feedback', 'store_name'],
  },

  {pattern: '*', tab: TabRoutes.HomeTab, screen: ScreenRoutes.Home},
  {pattern: 'QRScanner', screen: ScreenRoutes.QRScanner},
  {pattern: 'card-cadou', screen: ScreenRoutes.BuyGiftCardScreen},
  {pattern: 'plateste-comanda/*', screen: ScreenRoutes.WebViewScreen},
];

/** Addresses of tabs that have no path in the web shop: "/?tab=produse". */
export const TAB_NAMES: Partial<Record<TabRoute, string>> = {
  [TabRoutes.ProductsTab]: 'produse',
  [TabRoutes.MyAccountTab]: 'cont',
};
