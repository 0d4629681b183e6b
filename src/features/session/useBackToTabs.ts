import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

/** An `onBack` for `Screen`: opens the tabs if there is no screen below, as after a link or a reset. */
export function useBackToTabs() {
  const navigation = useAppNavigation();
  return () => {
    const isAlone = !navigation.canGoBack();
    if (isAlone) {
      navigation.reset({index: 0, routes: [{name: ScreenRoutes.Tab}]});
    }
    return isAlone;
  };
}
