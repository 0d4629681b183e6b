import {CommonActions, createNavigationContainerRef, type NavigationState} from '@react-navigation/native';

import type {RouteParams} from './routeParams';
import {ScreenRoutes, TabRoutes, type ScreenRoute, type TabRoute} from './routes';
import {firstTabHolding, tabHolds} from './tabScreens';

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

const isRootScreen = (route: ScreenRoute) => firstTabHolding(route) === undefined;

function dispatch(name: string, params: object | undefined) {
  if (navigationRef.isReady()) {
    navigationRef.dispatch(CommonActions.navigate(name, params, {pop: true}));
  }
}

/**
 * Opens a screen wherever it is registered: in the tab in front when that holds it, else in the first
 * tab that does, with that tab's own first screen beneath. A screen already open in the stack is returned to.
 */
export function navigateTo<Route extends ScreenRoute>(route: Route, params?: RouteParams[Route]) {
  const {current} = tabState();
  const isInReach =
    isRootScreen(route) || (current ? tabHolds(current, route) : route === ScreenRoutes.Product);
  if (isInReach) {
    dispatch(route, params);
  } else {
    openTab(firstTabHolding(route)!, route, params);
  }
}

/** Opens a tab as the shopper left it, or one of its screens. */
export function openTab(tab: TabRoute, screen?: ScreenRoute, params?: object) {
  const nested = screen && {screen, params, initial: false, pop: true};
  dispatch(ScreenRoutes.Tab, {screen: tab, params: nested});
}

/** Opens the cart, whichever cart screen its tab holds. */
export function openCart() {
  const cartTab = tabState().routes.find(route => route.name === TabRoutes.BasketTab);
  openTab(TabRoutes.BasketTab, cartTab?.state?.routeNames?.[0] as ScreenRoute | undefined);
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
