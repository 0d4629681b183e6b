import type {NavigationState, PartialState, Route} from '@react-navigation/native';

import {matchPath, pathSegments} from './matchPath';
import {PathsConfig, TAB_NAMES} from './pathsConfig';
import {ScreenRoutes, TabRoutes, type ScreenRoute, type TabRoute} from './routes';
import {TAB_SCREENS} from './tabScreens';

type State = PartialState<NavigationState>;
type PartialRoute = State['routes'][number];

function queryParams(query: string, taken: readonly string[]): Record<string, string> {
  return Object.fromEntries([...new URLSearchParams(query)].filter(([name]) => taken.includes(name)));
}

const tabNamed = (name: string | undefined) =>
  Object.values(TabRoutes).find(tab => name && TAB_NAMES[tab] === name);

/** What a shop address opens. Without a tab it is a screen of the root stack; without a screen a whole tab. */
export type Link = {tab?: TabRoute; screen?: ScreenRoute; params?: Record<string, string>; path: string};

/** The shop's address without a path isn't handled as a link. */
export function readLink(written: string): Link | undefined {
  // The browser's history would take a path that begins with two slashes for another host, and refuse it.
  const address = written.replace(/^\/+/, '/');
  const [path, query = ''] = address.split('#')[0].split(/\?(.*)/s);
  if (pathSegments(path).length === 0) {
    const tab = tabNamed(queryParams(query, ['tab']).tab);
    return tab && {tab, path: address};
  }
  const match = matchPath(path);
  if (!match) {
    return undefined;
  }
  const {tab, screen, query: taken = []} = match.target;
  // The search term is in the query or in the path.
  const term = match.params.pathFilter && {q: match.params.pathFilter};
  return {tab, screen, params: {...term, ...match.params, ...queryParams(query, taken)}, path: address};
}

/** The navigation state for a path: its screen, with the screens below for Back. */
export function getStateFromPath(address: string): State | undefined {
  const link = readLink(address);
  if (!link) {
    return undefined;
  }
  const {tab, screen, params, path} = link;
  const route: PartialRoute | undefined = screen && {name: screen, params, path};
  if (!tab) {
    return {index: 1, routes: [{name: ScreenRoutes.Tab}, route!]};
  }
  const first = TAB_SCREENS[tab][0];
  const routes = !route ? [] : screen === first ? [route] : [{name: first}, route];
  const tabRoute: PartialRoute = {name: tab, path};
  if (routes.length > 0) {
    tabRoute.state = {index: routes.length - 1, routes};
  }
  return {routes: [{name: ScreenRoutes.Tab, state: {routes: [tabRoute]}}]};
}

type Params = Record<string, unknown>;

const isText = (value: unknown): value is string | number =>
  typeof value === 'string' || typeof value === 'number';

/** Inserts a screen's parameters into a pattern; undefined if a required one is missing. */
function fillPattern(pattern: string, params: Params): string | undefined {
  const segments: string[] = [];
  for (const segment of pathSegments(pattern)) {
    if (segment === '*') {
      return undefined;
    }
    if (!segment.startsWith(':')) {
      segments.push(segment);
      continue;
    }
    const isOptional = segment.endsWith('?');
    const holdsSeveral = segment.endsWith('+');
    const value = params[segment.slice(1, isOptional || holdsSeveral ? -1 : undefined)];
    if (isText(value) && value !== '') {
      segments.push(...(holdsSeveral ? String(value).split('/') : [value]).map(encodeURIComponent));
    } else if (!isOptional) {
      return undefined;
    }
  }
  const term = params.q;
  const query = isText(term) ? `?q=${encodeURIComponent(term)}` : '';
  return `/${segments.join('/')}${query}`;
}

type AnyRoute = Pick<Route<string>, 'name' | 'params' | 'path'>;

/** Whether the route's path still matches its parameters, which the screen can change. */
function showsLink(path: string, params: Params): boolean {
  const linked = Object.entries(readLink(path)?.params ?? {});
  return (
    linked.length === Object.keys(params).length && linked.every(([name, value]) => params[name] === value)
  );
}

function routePath(route: AnyRoute, tab: TabRoute | undefined): string | undefined {
  const params = (route.params ?? {}) as Params;
  if (route.path && showsLink(route.path, params)) {
    return route.path.startsWith('/') ? route.path : `/${route.path}`;
  }
  // Category listings have the address of the category.
  const isCategory = route.name === ScreenRoutes.Products && !isText(params.q);
  const addressed = isCategory ? ScreenRoutes.ProductsSubCategories : route.name;
  // These screens exist in several tabs, but have only one address.
  const targets = PathsConfig.filter(target => target.screen === addressed);
  const target = targets.find(candidate => candidate.tab === tab) ?? targets[0];
  if (!target) {
    return undefined;
  }
  if (route.name === ScreenRoutes.Product) {
    return fillPattern(target.pattern, {urlKey: 'produs', ...params});
  }
  return fillPattern(target.pattern, params);
}

/** Whether both routes show the same content, no matter whether they were opened by a link or in the app. */
export function isSamePlace(route: AnyRoute, other: AnyRoute, tab: TabRoute | undefined): boolean {
  const placeOf = ({name, params, path}: AnyRoute) => {
    // A product's link can contain any name before the sku.
    const {urlKey, ...others} = (params ?? {}) as Params;
    return routePath({name, params: others}, tab) ?? path;
  };
  const place = placeOf(route);
  return place !== undefined && place === placeOf(other);
}

function tabPath(tab: TabRoute): string {
  const target = PathsConfig.find(candidate => candidate.tab === tab && !candidate.screen);
  if (target) {
    return `/${pathSegments(target.pattern).join('/')}`;
  }
  return tab in TAB_NAMES ? `/?tab=${TAB_NAMES[tab]}` : '/';
}

/** The address of the focused screen or, if it has none, of the screen below. */
export function getPathFromState(state: State | NavigationState, tab?: TabRoute): string {
  const index = state.index ?? state.routes.length - 1;
  for (let position = index; position >= 0; position--) {
    const route = state.routes[position] as PartialRoute;
    const ownTab = route.name in TabRoutes ? (route.name as TabRoute) : undefined;
    const path = route.state
      ? getPathFromState(route.state, ownTab ?? tab)
      : ownTab
        ? tabPath(ownTab)
        : routePath(route as AnyRoute, tab);
    if (path && path !== '/') {
      return path;
    }
    if (ownTab) {
      return tabPath(ownTab);
    }
  }
  return '/';
}
