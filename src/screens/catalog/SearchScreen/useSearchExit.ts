import {CommonActions, StackActions, useRoute} from '@react-navigation/native';

import {navigateTo, navigationRef} from '@/navigation/navigate';
import {type RouteParams, useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';

/** Opens other screens from the search. Without the focus it does nothing, so that a double tap opens only one. */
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
    /** Opens a screen above the search screen. */
    whileOpen: (open: () => void) => {
      if (navigation.isFocused()) {
        open();
      }
    },

    /** Removes the search screen from the stack and opens another one. */
    closeModal: (openNext: () => void) => {
      if (navigation.isFocused()) {
        removeSearch();
        openNext();
      }
    },

    /**
     * Opens a screen after the search screen has been removed. A listing replaces the one beneath the search; a
     * product is pushed above it.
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
