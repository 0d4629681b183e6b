import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';

import {Screen} from '@/components/Screen/Screen';
import {ShopPage} from '@/components/ShopPage/ShopPage';
import {useFeatureFlag} from '@/config/featureFlags';
import {linkPathOf, openedPage} from '@/features/content/openedPage';
import {type RouteParams, useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

const PAY_AGAIN = 'plateste-comanda';

/** Shows a web page. Links to repeat a payment open the app's own card form, if it is enabled. */
export function WebViewScreen() {
  const navigation = useAppNavigation();
  const route = useRoute<RouteProp<RouteParams, 'WebViewScreen'>>();
  const {getFeatureFlagValue} = useFeatureFlag();
  const {url, title, injectedJavascript} = openedPage(route);
  const path = linkPathOf(route);
  const paymentPath = getFeatureFlagValue('useAdyen') && path?.includes(PAY_AGAIN) ? path : undefined;

  useEffect(() => {
    if (paymentPath) {
      navigation.replace(ScreenRoutes.AdyenRetryPaymentScreen, {paymentPath});
    }
  }, [navigation, paymentPath]);

  return (
    <Screen title={title} headerProps={{showSearchIcon: false}} background="surface">
      {url && !paymentPath && <ShopPage page={{url}} injectedScript={injectedJavascript} testID="WebPage" />}
    </Screen>
  );
}
