import {CommonActions, createNavigationContainerRef, type NavigationState} from '@react-navigation/native';
import {Platform} from 'react-native';

import {getStateFromPath, isSamePlace, type Link} from './linkState';
import type {RouteParams} from './routeParams';
import {ScreenRoutes, TabRoutes, type ScreenRoute, type TabRoute} from './routes';
import {firstTabHolding, TAB_SCREENS, tabHolds} from './tabScreens';

/** The navigation container, for code outside screens. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

function tabState(): {current: TabRoute | undefined; routes: NavigationState['routes']} {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const front = root?.routes[root.index];
  const tabs = root?.routes.find(route => route.name === ScreenRoutes.Tab)?.state;
  const current = front?.name === ScreenRoutes.Tab ? tabs?.routes[tabs.index ?? 0].name : undefined;
  return {
    current: current as TabRoute | undefined,
    routes: (tabs?.routes ?? []) as NavigationState['routes'],
  };
}

function dispatch(name: string, params: object | undefined, path?: string) {
  if (navigationRef.isReady()) {
    navigationRef.dispatch({type: 'NAVIGATE', payload: {name, params, path, pop: true}});
  }
}

/**
 * Opens a screen wherever it is registered: in the tab in front when that holds it, else in the first
 * tab that does, with that tab's own first screen beneath. A screen already open in the stack is returned to.
 */
export function navigateTo<Route extends ScreenRoute>(route: Route, params?: RouteParams[Route]) {
  const {current} = tabState();
  const tab = firstTabHolding(route);
  const isInReach = current ? tabHolds(current, route) : route === ScreenRoutes.Product;
  if (tab && !isInReach) {
    openTab(tab, route, params);
  } else {
    dispatch(route, params);
  }
}

/** Opens a tab as the shopper left it, or one of its screens. */
export function openTab(tab: TabRoute, screen?: ScreenRoute, params?: object, path?: string) {
  const nested = screen && {screen, params, path, initial: false, pop: true};
  dispatch(ScreenRoutes.Tab, {screen: tab, params: nested});
}

/** Opens a tab at its first screen. One that wasn't open yet starts there by itself. */
function openTabAtStart(tab: TabRoute) {
  const openedTab = tabState().routes.find(route => route.name === tab);
  openTab(tab, openedTab?.state?.routeNames?.[0] as ScreenRoute | undefined);
}

/** Opens the cart, whichever cart screen its tab holds. */
export const openCart = () => openTabAtStart(TabRoutes.BasketTab);

/** A category that lists products hands its place to the listing, and Back leads to what lies beneath. */
const ABOVE_OTHERS: RouteParams['SubCategoriesScreen'] = {withoutStackReset: true, fromSiS: true};

/** Opens a screen above those of its tab; one that shows the same already is returned to. */
function openAboveOthers(tab: TabRoute, name: ScreenRoute, params: object | undefined, path: string) {
  const stack = tabState().routes.find(route => route.name === tab)?.state as NavigationState | undefined;
  if (!stack?.key) {
    openTab(tab, name, params, path);
    return;
  }
  const {routes} = stack;
  const isFirst = name === TAB_SCREENS[tab][0];
  const opened = routes.findLastIndex(route =>
    isFirst ? route.name === name : isSamePlace(route, {name, params, path}, tab),
  );
  const isCategory = name === ScreenRoutes.ProductsSubCategories && routes.length > 1;
  const added = {name, params: isCategory ? {...params, ...ABOVE_OTHERS} : params, path};
  const shown = opened < 0 ? [...routes, added] : routes.slice(0, opened + 1);
  navigationRef.dispatch({
    // A push would leave out the path, which the browser shows and web pages are found by.
    ...CommonActions.reset({...stack, index: shown.length - 1, routes: shown} as NavigationState),
    target: stack.key,
  });
}

/** Opens what a link leads to, above what the shopper has open there. */
export function openLink({tab, screen, params, path}: Link) {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (root?.routes.some(({name}) => name === ScreenRoutes.Welcome)) {
    // Nobody who follows a link wants to go back to the welcome pages.
    navigationRef.resetRoot(getStateFromPath(path));
  } else if (tab && screen) {
    const open = () => openAboveOthers(tab, screen, params, path);
    if (tabState().current === tab) {
      open();
      return;
    }
    openTab(tab);
    if (Platform.OS === 'web') {
      // The browser's history takes one entry a step. Back needs one for what lies beneath the screen as well:
      // without it the page that held the link would lose its own.
      setTimeout(open, 0);
    } else {
      open();
    }
  } else if (tab) {
    openTabAtStart(tab);
  } else if (screen) {
    dispatch(screen, params, path);
  }
}

type Stack = {getState: () => {index: number}; popToTop: () => void};

/**
 * Goes back to the first screen of a stack when there are others between. A single step is left to the system:
 * in the browser the page before may be one that the app has forgotten in a reload.
 */
export function skipToTop(stack: Stack): boolean {
  const isDeep = stack.getState().index > 1;
  if (isDeep) {
    stack.popToTop();
  }
  return isDeep;
}
