/*
 * Shows the page that the route describes, or gives way to the app's payment screen. One value,
 * the payment path, decides both: when it is set the page is not rendered and an effect redirects,
 * otherwise the page is shown as soon as it has an address.
 */
import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';

import {Screen} from '@/components/Screen/Screen';
import {ShopPage} from '@/components/ShopPage/ShopPage';
import {useFeatureFlag} from '@/config/featureFlags';
import {linkPathOf, openedPage, paysAgain} from '@/features/content/openedPage';
import {type RouteParams, useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

/** Shows a web page. Links to repeat a payment open the app's own card form, if it is enabled. */
export function WebViewScreen() {
  const navigation = useAppNavigation();
  const route = useRoute<RouteProp<RouteParams, 'WebViewScreen'>>();
  const {getFeatureFlagValue} = useFeatureFlag();
  const page = openedPage(route);
  const {url, title, injectedJavascript} = page;
  const paymentPath = getFeatureFlagValue('useAdyen') && paysAgain(page) ? linkPathOf(route) : undefined;

  useEffect(() => {
    if (paymentPath) {
      // Replacing takes this screen off the stack, so going back does not end on it while it is
      // empty.
      navigation.replace(ScreenRoutes.AdyenRetryPaymentScreen, {paymentPath});
    }
  }, [navigation, paymentPath]);

  return (
    <Screen title={title} headerProps={{showSearchIcon: false}} background="surface">
      {url && !paymentPath && <ShopPage page={{url}} injectedScript={injectedJavascript} testID="WebPage" />}
    </Screen>
  );
}
