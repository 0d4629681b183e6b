/*
 * Holds the contents of the account's menus as data: labels, icons, conditions and destinations.
 * The tables are built once, when the module loads, so feature flags and page addresses are fixed
 * from then on. Rows without a destination or path lead to a submenu, which `getSubmenu` finds by
 * the row's own label. The labels therefore serve as keys as well as text.
 */
import type {Drawing} from '@/brands/drawing';
import {Icons} from '@/brands/Icons';
import {editionConfig} from '@/config/editionConfig';
import {IconType} from '@/constants/enums';
import {ScreenRoutes} from '@/navigation/routes';
import {getPageURL} from '@/utils/webAddresses';

import type {AccountMenu, AccountMenuEntry} from './accountMenu';

/**
 * The flags end up in `visible`, which hides a row only when it is exactly false. A flag that is
 * undefined would leave its row on display.
 */
const {featureFlags} = editionConfig;

/**
 * Builds a menu of a single card. The arrow, which also makes a row pressable, comes before the
 * spread, so an entry can turn it off with `hasArrow: false`.
 */
const menu = (...entries: AccountMenuEntry[]): AccountMenu => [
  {children: entries.map(entry => ({hasArrow: true, ...entry}))},
];

/**
 * For `overrideIconComponent`: no colour is set here, because `MenuIcon` clones the element and
 * fills it with the theme's primary colour.
 */
const drawn = (Icon: Drawing) => <Icon width={20} height={20} />;

/** For everybody. */
export const defaultMenu = menu(
  {
    description: 'Magazine',
    iconName: 'location-pin',
    customScreenRedirect: {screen: ScreenRoutes.StoresWrapper},
  },
  {
    description: 'Vanzari telefonice',
    overrideIconComponent: drawn(Icons.TeleSales),
    visible: featureFlags.teleSales,
    customScreenRedirect: {screen: ScreenRoutes.TeleSalesScreen},
  },
  {
    description: 'Informatii generale',
    iconName: 'info',
    customScreenRedirect: {screen: ScreenRoutes.GeneralInformationScreen},
  },
  {
    description: 'Setari',
    iconName: 'legacy',
    customScreenRedirect: {screen: ScreenRoutes.MyAccountSettingsScreen},
  },
);

/** For customers; staff members order for others. */
export const loggedInMenu = menu(
  {
    description: 'Informatii cont',
    iconName: 'myaccount-info',
    customScreenRedirect: {screen: ScreenRoutes.MyAccountInformation},
  },
  {description: 'Adrese', iconName: 'map-pin', customScreenRedirect: {screen: ScreenRoutes.MyAddresses}},
  {
    description: 'Comenzile mele',
    iconName: 'shopping-bag',
    customScreenRedirect: {screen: ScreenRoutes.MyOrdersScreen},
  },
  {
    description: 'Magazin favorit',
    iconName: 'store',
    customScreenRedirect: {screen: ScreenRoutes.ShopsListScreen},
  },
  {
    description: 'Carduri cadou',
    iconName: 'voucher',
    visible: featureFlags.giftCardMenu,
    customScreenRedirect: {screen: ScreenRoutes.Vouchers},
  },
  {
    description: 'Retur produse',
    iconName: 'return',
    customScreenRedirect: {screen: ScreenRoutes.ReturnProductsScreen},
  },
  {
    description: 'Service produse',
    overrideIconComponent: drawn(Icons.Service),
    visible: featureFlags.serviceMenu,
    customScreenRedirect: {screen: ScreenRoutes.MyServiceListScreen},
  },
  {
    description: '2x Diferenta',
    iconName: 'xtwo',
    visible: featureFlags.doubleDifferenceMenu,
    customScreenRedirect: {screen: ScreenRoutes.TwoXDifference},
  },
  {
    description: 'Recenziile mele',
    overrideIconComponent: drawn(Icons.ReviewsAcccount),
    customScreenRedirect: {screen: ScreenRoutes.MyReviews},
  },
  {
    description: 'Carduri de credit salvate',
    iconName: 'payment-card',
    visible: featureFlags.savedCardMenu,
    holdsSavedCards: true,
    customScreenRedirect: {screen: ScreenRoutes.PayUCards},
  },
  {
    description: 'Dispozitivele mele',
    overrideIconComponent: drawn(Icons.Security),
    visible: featureFlags.myDevicesMenu,
    customScreenRedirect: {screen: ScreenRoutes.SecurityScreen},
  },
);

/**
 * This row has no destination. The default handler of `MenuCard` would treat it as a submenu, and
 * there is none of this name, so whoever shows this menu has to pass an `onPress`.
 */
export const logoutMenu = menu({description: 'Logout', iconName: 'logout'});

/**
 * The biometric row has two conditions: it is hidden when `isLoggedUser` is false and also when
 * biometrics aren't enabled. The label "Comunicare" must match the constant in `VMMenuItems`,
 * which uses it to find the row that the backend can rename. A different spelling here would
 * silently end the renaming.
 */
export const settingsMenu = menu(
  {
    description: 'Autentificare biometrica',
    icon: {
      name: 'biometricIcon',
      type: IconType.custom,
      customStyles: {width: 18, height: 18, marginHorizontal: 1},
    },
    loggedUser: true,
    isBiometric: true,
    customScreenRedirect: {screen: ScreenRoutes.BiometricSettingsScreen},
  },
  {
    description: 'Aspect interfata',
    iconName: 'star',
    customScreenRedirect: {screen: ScreenRoutes.AppearenceScreen},
  },
  {
    description: 'Comunicare',
    icon: {
      name: 'communication',
      type: IconType.custom,
      customStyles: {width: 18, height: 17, marginHorizontal: 1},
    },
    customScreenRedirect: {screen: ScreenRoutes.NotificationsSettings},
  },
);

/**
 * A script for the web page. It does nothing if the document has no body yet, where setting the
 * style would throw.
 */
const PADDED_SIDES =
  "document.body && Object.assign(document.body.style, {paddingLeft: '10px', paddingRight: '10px'});";

/**
 * A row that opens a page of the shop by its path. The title is used twice, as the row's label and
 * as a parameter of the screen. Without a script, `injectedJavascript` is passed as undefined.
 */
const shopPage = (title: string, path: string, injectedJavascript?: string): AccountMenuEntry => ({
  description: title,
  customScreenRedirect: {
    screen: ScreenRoutes.StaticPageScreen,
    params: {title, url: getPageURL(path), injectedJavascript},
  },
});

/**
 * "Informatii legale" and "Despre companie" have neither a destination nor a path, so
 * `openMenuEntry` passes on their label as the title. That label must equal a key of the submenu
 * table below. To rename one of these rows, change both places, or its submenu comes up empty.
 */
export const generalInformationMenu = menu(
  {...shopPage('Suport clienti', '/suport-clienti/', PADDED_SIDES), iconName: 'support'},
  {
    description: 'Finantare',
    overrideIconComponent: drawn(Icons.Finance),
    visible: featureFlags.financingMenu,
    customScreenRedirect: {screen: ScreenRoutes.FinanceScreen},
  },
  {description: 'Informatii legale', iconName: 'legacy'},
  {description: 'Despre companie', iconName: 'info'},
  {description: 'Contact', iconName: 'legacy', customScreenRedirect: {screen: ScreenRoutes.ContactScreen}},
);

/** The submenus, by the row that opens them. */
const defaultMenuSelector: Partial<Record<string, AccountMenu>> = {
  'Informatii legale': menu(
    {description: 'Securitatea datelor', path: 'securitatea-protectia-datelor-caracter-personal'},
    {description: 'Termeni si conditii', path: 'termeni-conditii'},
    {description: 'Politica cookie-uri', path: 'politica-utilizare-cookie'},
    {description: 'Informatii privind DEEE', path: 'informatii-privind-deee'},
    {description: 'Date de identificare ale societatii', path: 'date-identificare-ale-societatii'},
    {description: 'A.N.P.C', path: 'https://anpc.ro/', external: true},
    {description: 'Protectia datelor cu caracter personal', path: 'protectia-datelor-caracter-personal'},
    {
      description: 'ODR',
      path: 'https://ec.europa.eu/consumers/odr/main/index.cfm?event=main.home.chooseLanguage',
      external: true,
    },
  ),
  'Despre companie': menu(
    shopPage('Despre noi', '/despre-noi/'),
    {description: 'Protectia mediului', path: 'ecotic'},
    shopPage('Tax free', '/tax-free/pag/'),
  ),
};

/**
 * A missing or unknown title gives an empty menu and not undefined, so the result can be rendered
 * without a check.
 */
export const getSubmenu = (title: string | undefined): AccountMenu => defaultMenuSelector[title ?? ''] ?? [];
