import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
} from '@react-navigation/native';
import {Platform} from 'react-native';

import {getStateFromPath, isSamePlace, type Link} from './linkState';
import type {RouteParams} from './routeParams';
import {ScreenRoutes, TabRoutes, type ScreenRoute, type TabRoute} from './routes';
import {COMMON_SCREENS, firstTabHolding, SCREENS_ABOVE_TABS, TAB_SCREENS, tabHolds} from './tabScreens';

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
 * Opens a screen in the current tab if it is registered there, else in the first tab that has it, above that tab's
 * first screen. From a screen above the tabs, those of `SCREENS_ABOVE_TABS` open above it. Goes back to the screen if it
 * is already in the stack.
 */
export function navigateTo<Route extends ScreenRoute>(route: Route, params?: RouteParams[Route]) {
  const {current} = tabState();
  const tab = firstTabHolding(route);
  const isInReach = current ? tabHolds(current, route) : SCREENS_ABOVE_TABS.includes(route);
  if (tab && !isInReach) {
    openTab(tab, route, params);
  } else {
    dispatch(route, params);
  }
}

/** Opens a tab in its current state, or one of its screens. */
export function openTab(tab: TabRoute, screen?: ScreenRoute, params?: object, path?: string) {
  const nested = screen && {screen, params, path, initial: false, pop: true};
  dispatch(ScreenRoutes.Tab, {screen: tab, params: nested});
}

/** Opens a tab at its first screen. */
function openTabAtStart(tab: TabRoute, params?: object) {
  const openedTab = tabState().routes.find(route => route.name === tab);
  openTab(tab, openedTab?.state?.routeNames?.[0] as ScreenRoute | undefined, params);
}

/**
 * For actions that no navigator took: the screen opens in the first tab that has it. Otherwise a link to a screen that
 * the stack lacks would do nothing. In a browser that has started at a tab's first screen, its Back button leads home.
 */
export function openInItsTab({type, payload}: Readonly<NavigationAction>) {
  if (type === 'GO_BACK') {
    openTab(TabRoutes.HomeTab);
  }
  const {name, params} = (payload ?? {}) as {name?: ScreenRoute; params?: object};
  const tab = name && firstTabHolding(name);
  if (tab) {
    openTab(tab, name, params);
  }
}

/** Opens the cart tab, whose screen depends on a remote flag. */
export const openCart = () => {
  const params: RouteParams['CartScreen'] = {openedAt: Date.now()};
  openTabAtStart(TabRoutes.BasketTab, params);
};

/** Opens the account tab at its start. */
export const openAccount = () => openTabAtStart(TabRoutes.MyAccountTab);

/** For a category that contains products: the listing replaces it, so that Back skips the category. */
const ABOVE_OTHERS: RouteParams['SubCategoriesScreen'] = {withoutStackReset: true, fromSiS: true};

/** Pushes a link's screen in a stack, or goes back to one with the same content. */
function openAboveOthers(stack: NavigationState, screen: ScreenRoute, {tab, params, path}: Link) {
  const {routes} = stack;
  const isFirst = tab && screen === TAB_SCREENS[tab][0];
  const opened = routes.findLastIndex(route =>
    isFirst ? route.name === screen : isSamePlace(route, {name: screen, params, path}, tab),
  );
  const isCategory = screen === ScreenRoutes.ProductsSubCategories && routes.length > 1;
  const added = {name: screen, params: isCategory ? {...params, ...ABOVE_OTHERS} : params, path};
  const shown = opened < 0 ? [...routes, added] : routes.slice(0, opened + 1);
  navigationRef.dispatch({
    // `push` would drop the route's path, which is needed for the browser's address and for web pages.
    ...CommonActions.reset({...stack, index: shown.length - 1, routes: shown} as NavigationState),
    target: stack.key,
  });
}

/**
 * Navigates once more, right after another navigation. Together the two would be one step in the browser's history, and
 * Back would lead elsewhere than in the app.
 */
export function asNextStep(open: () => void) {
  if (Platform.OS === 'web') {
    setTimeout(open, 0);
  } else {
    open();
  }
}

/** Opens a link's target above the open screens. */
export function openLink(link: Link) {
  const {tab, screen, params, path} = link;
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (root?.routes.some(({name}) => name === ScreenRoutes.Welcome)) {
    // Removes the welcome pages from the stack.
    navigationRef.resetRoot(getStateFromPath(path));
  } else if (tab && screen) {
    const open = () => {
      const stack = tabState().routes.find(({name}) => name === tab)?.state;
      if (stack?.key) {
        openAboveOthers(stack as NavigationState, screen, link);
      } else {
        openTab(tab, screen, params, path);
      }
    };
    if (tabState().current === tab) {
      open();
      return;
    }
    openTab(tab);
    // The screen below the target needs an entry in the browser's history too: otherwise Back would skip the page that
    // contained the link.
    asNextStep(open);
  } else if (tab) {
    openTabAtStart(tab);
  } else if (screen && root) {
    openAboveOthers(root, screen, link);
  }
}

/** Opens the target of a link inside the app, in the current stack if that has the screen, so that Back returns here. */
export function openLinkInReach(link: Link) {
  const isCommon = link.screen && COMMON_SCREENS.includes(link.screen);
  openLink(isCommon ? {...link, tab: tabState().current} : link);
}

type Stack = {getState: () => Pick<NavigationState, 'index' | 'routes'>; popToTop: () => void};

/**
 * Returns to the first screen of a tab if there are others in between. A single step is left to the system, because
 * in a browser the previous page may be missing from the stack after a reload. Above the tabs nothing is skipped: there
 * the first screen is whatever tab was open before.
 */
export function skipToTop(stack: Stack): boolean {
  const {index, routes} = stack.getState();
  const isDeep = index > 1 && routes[0].name !== ScreenRoutes.Tab;
  if (isDeep) {
    stack.popToTop();
  }
  return isDeep;
}
