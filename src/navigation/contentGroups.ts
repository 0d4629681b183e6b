import {type ScreenRoute, ScreenRoutes} from './routes';

const CONTENT_GROUPS: [group: string, routes: ScreenRoute[]][] = [
  ['home', ['HomeScreen']],
  [
    'product details',
    [
      'ProductScreen',
      'ProductDetailsScreen',
      'ProductSpecificationsScreen',
      'ProductBenefitsScreen',
      'ReviewsScreen',
      'ReviewImagesScreen',
      'ReviewImageScreen',
      'QuestionsScreen',
    ],
  ],
  [
    'product lists',
    [
      'ProductsScreen',
      'ProductFilters',
      'ResealedProductsScreen',
      'ResealedListingScreen',
      'CompareScreen',
      'PromotionsScreen',
    ],
  ],
  ['categories', ['CategoriesScreen']],
  ['subcategories', ['SubCategoriesScreen']],
  ['searchresults', ['SearchSuggestionsScreen', 'SearchScreen']],
  ['favourites', ['FavouritesScreen']],
  [
    'account',
    [
      'MyAccountScreen',
      'MyReservations',
      'MyReservationDetails',
      'ReturnProductsScreen',
      'InitiateRequestDetailsScreen',
      'MyAccountDetails',
      'Vouchers',
      'TwoXDifference',
      'OrderDetails',
      'MyAccountInformation',
      'MyOrdersScreen',
      'OrderDetailsScreen',
      'OfflineOrderDetailsScreen',
      'MyAddresses',
      'PayUCardsScreen',
      'OrderProductsScreen',
      'MyAccountStatic',
      'MyAccountStaticInfo',
      'MyReviews',
      'NotificationsSettings',
      'BuyGiftCardScreen',
      'NotificationsScreen',
      'MyServiceListScreen',
      'MyServiceDetailsScreen',
      'MyServiceFormProductScreen',
      'MyAccountSettingsScreen',
    ],
  ],
  [
    'checkout',
    [
      'CartConfirmationScreen',
      'DeliveryScreen',
      'BillingScreen',
      'UnfinishedPaymentScreen',
      'CartScreen',
      'CartDeliveryScreen',
      'CartBillingScreen',
      'CartPaymentMethodsScreen',
      'CartSummaryScreen',
    ],
  ],
];

const WITHOUT_CONTENT_GROUP: readonly ScreenRoute[] = [
  ScreenRoutes.AdyenRetryPaymentScreen,
  ScreenRoutes.BuyBackScreen,
  ScreenRoutes.TeleSalesScreen,
];

/** The analytics content group of each screen. By default its own name. */
export const ContentGroupScreens: Readonly<Record<string, string | undefined>> = Object.fromEntries([
  ...Object.values(ScreenRoutes)
    .filter(route => !WITHOUT_CONTENT_GROUP.includes(route))
    .map(route => [route, route]),
  ...CONTENT_GROUPS.flatMap(([group, routes]) => routes.map(route => [route, group])),
]);
