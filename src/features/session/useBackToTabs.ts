import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

/** For `Screen`'s Back: a screen that a link or a reset has opened alone still leads into the shop. */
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
