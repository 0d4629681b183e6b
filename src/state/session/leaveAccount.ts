import {CommonActions, type NavigationState, StackActions} from '@react-navigation/native';

import {navigationRef, openAccount} from '@/navigation/navigate';
import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';

/** Screens that show what belongs to the signed-in customer. */
const CUSTOMER_SCREENS: readonly string[] = [
  ScreenRoutes.MyAccountInformation,
  ScreenRoutes.MyAddresses,
  ScreenRoutes.MyOrdersScreen,
  ScreenRoutes.OrderDetailsScreen,
  ScreenRoutes.OfflineOrderDetailsScreen,
  ScreenRoutes.OrderDetails,
  ScreenRoutes.OrderProductsScreen,
  ScreenRoutes.MyReservations,
  ScreenRoutes.MyReservationDetails,
  ScreenRoutes.MyReviews,
  ScreenRoutes.MyServiceListScreen,
  ScreenRoutes.MyServiceDetailsScreen,
  ScreenRoutes.MyServiceFormProductScreen,
  ScreenRoutes.ReturnProductsScreen,
  ScreenRoutes.InitiateRequestDetailsScreen,
  ScreenRoutes.TwoXDifference,
  ScreenRoutes.Vouchers,
  ScreenRoutes.PayUCards,
  ScreenRoutes.BiometricSettingsScreen,
  ScreenRoutes.SecurityScreen,
  ScreenRoutes.NotificationsSettings,
] satisfies ScreenRoute[];

const isCustomerScreen = ({name}: {name: string}) => CUSTOMER_SCREENS.includes(name);

/** Closes the customer's screens in a stack. Returns whether one of them was in front. */
function closeCustomerScreens(stack: NavigationState | undefined): boolean {
  // An unopened tab has no key yet, and no screens.
  if (!stack?.key || !stack.routes.some(isCustomerScreen)) {
    return false;
  }
  const isInFront = isCustomerScreen(stack.routes[stack.index]);
  const routes = isInFront
    ? stack.routes.slice(0, 1)
    : stack.routes.filter(route => !isCustomerScreen(route));
  navigationRef.dispatch({
    ...CommonActions.reset({...stack, index: routes.length - 1, routes} as NavigationState),
    target: stack.key,
  });
  return isInFront;
}

/**
 * Call it after a sign-out. Closes the screens that show the customer's data, because their requests would fail. The tabs
 * behind return to their first screens: forms there keep what the customer has typed, such as a phone number to top up.
 */
export function leaveAccount() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const tabs = root?.routes.find(({name}) => name === ScreenRoutes.Tab)?.state;
  tabs?.routes.forEach(({state}, position) => {
    if (position === tabs.index) {
      closeCustomerScreens(state as NavigationState);
    } else if (state?.key && state.index) {
      navigationRef.dispatch({...StackActions.popToTop(), target: state.key});
    }
  });
  if (closeCustomerScreens(root && navigationRef.getRootState())) {
    openAccount();
  }
}
