import {
  DarkTheme,
  DefaultTheme,
  NavigationContainer,
  type LinkingOptions,
  type NavigationState,
} from '@react-navigation/native';
import {useEffect, useRef, useState, type ReactNode} from 'react';
import {Platform} from 'react-native';

import {ORDER_PAID_PATH, pageOutcome} from '@/features/payment/paymentPages';
import {getPathFromState, getStateFromPath, readLink} from '@/navigation/linkState';
import {navigationRef, openInItsTab, openLink} from '@/navigation/navigate';
import type {RouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {darkThemeStyles, themeStyles} from '@/theme/palettes';
import {useTheme} from '@/theme/useTheme';
import {trackScreenView} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

import {takeLaunchState} from './launchLink';
import {shopPathOf, subscribeToLinks} from './LinkingConfig';
import {openBrowserPage} from './openBrowserPage';
import {screenViewOf} from './screenViews';

const lightTheme = {...DefaultTheme, colors: {...DefaultTheme.colors, background: themeStyles.bgColor}};
const darkTheme = {
  ...DarkTheme,
  colors: {
    ...DarkTheme.colors,
    background: darkThemeStyles.bgColor,
    primary: darkThemeStyles.primaryBlack ?? DarkTheme.colors.primary,
    card: darkThemeStyles.elevationColor ?? DarkTheme.colors.card,
  },
};

/** Keeps the browser's address and history in step. Links themselves are followed by `followLink`. */
const browserHistory: LinkingOptions<RouteParams> = {
  prefixes: [],
  getStateFromPath: path => getStateFromPath(path) ?? {routes: [{name: ScreenRoutes.Tab}]},
  getPathFromState: state => getPathFromState(state),
};

function followLink(url: string) {
  if (openBrowserPage(url)) {
    return;
  }
  if (pageOutcome(url, ORDER_PAID_PATH)) {
    // A bank's app returns here after a payment. Shows its order, or leaves the screen open that already does.
    void import('@/features/checkout/placeOrder/resumeOrder').then(({resumeOrder}) => resumeOrder(url));
    return;
  }
  const path = shopPathOf(url);
  const link = path === undefined ? undefined : readLink(path);
  if (link) {
    openLink(link);
  }
}

type ShopNavigationProps = {launchUrl: string | null; showWelcome: boolean; children: ReactNode};

/** The navigation container, with the handling of links and notifications. */
export function ShopNavigation({launchUrl, showWelcome, children}: ShopNavigationProps) {
  const {isDark} = useTheme();
  const {commonEventParams} = useFirebaseEvents();
  const lastReportedRoute = useRef('Unknown');
  const [initialState] = useState(
    () =>
      takeLaunchState(launchUrl) ?? {routes: [{name: showWelcome ? ScreenRoutes.Welcome : ScreenRoutes.Tab}]},
  );

  useEffect(() => subscribeToLinks(followLink), []);

  const report = ({screenName, contentGroup}: ReturnType<typeof screenViewOf>) =>
    trackScreenView(screenName, commonEventParams(undefined, contentGroup));
  const reportChange = (state: NavigationState | undefined) => {
    const view = screenViewOf(state);
    if (view.screenName !== lastReportedRoute.current) {
      lastReportedRoute.current = view.screenName;
      report(view);
    }
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={initialState}
      linking={Platform.OS === 'web' ? browserHistory : undefined}
      theme={isDark ? darkTheme : lightTheme}
      // Each screen names the page itself.
      documentTitle={{enabled: false}}
      onReady={() => report(screenViewOf(navigationRef.getRootState()))}
      onStateChange={reportChange}
      onUnhandledAction={openInItsTab}
    >
      {children}
    </NavigationContainer>
  );
}
