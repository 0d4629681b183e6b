import {CommonActions, StackActions, useRoute} from '@react-navigation/native';

import {navigateTo, navigationRef} from '@/navigation/navigate';
import {type RouteParams, useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';

/** Ways out of the search screen. Once it is left they do nothing, so a double tap opens one screen. */
export function useSearchExit() {
  const navigation = useAppNavigation();
  const {key} = useRoute();

  const removeSearch = () => {
    const state = navigation.getState();
    const routes = state.routes.filter(route => route.key !== key);
    if (routes.length > 0) {
      navigation.dispatch(CommonActions.reset({...state, routes, index: routes.length - 1}));
    }
  };

  return {
    /** Opens a screen over the search, which stays. */
    whileOpen: (open: () => void) => {
      if (navigation.isFocused()) {
        open();
      }
    },

    /** Takes the search screen away and does what comes instead of it. */
    closeModal: (openNext: () => void) => {
      if (navigation.isFocused()) {
        removeSearch();
        openNext();
      }
    },

    /**
     * Shows a screen. A listing takes the place of the one that lay beneath the search; a product stands on
     * top, so that Back leads to what the shopper saw before.
     */
    show<Route extends ScreenRoute>(route: Route, params?: RouteParams[Route]) {
      if (route === ScreenRoutes.Product) {
        navigationRef.dispatch(StackActions.push(route, params));
      } else if (navigationRef.getCurrentRoute()?.name === route) {
        navigationRef.dispatch(StackActions.replace(route, params));
      } else {
        navigateTo(route, params);
      }
    },
  };
}
