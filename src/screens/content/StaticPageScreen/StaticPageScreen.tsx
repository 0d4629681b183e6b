import {type RouteProp, useRoute} from '@react-navigation/native';

import {Screen} from '@/components/Screen/Screen';
import {ShopPage} from '@/components/ShopPage/ShopPage';
import {openedPage} from '@/features/content/openedPage';
import {CompareProductsSideBar} from '@/features/products/CompareProductsSideBar/CompareProductsSideBar';
import type {RouteParams} from '@/navigation/routeParams';
import {isIOS} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {formatHtmlSource} from './formatHtmlSource';
import {usePageMessages} from './usePageMessages';

const ROOM_BELOW_COMPARISON = isIOS ? 230 : 210;

/** A page or a text of the web shop. What has a screen in the app opens there. */
export function StaticPageScreen() {
  const {roles} = useTheme();
  const route = useRoute<RouteProp<RouteParams, 'StaticPageScreen'>>();
  const {url, title, injectedJavascript} = openedPage(route);
  const {onMessage, showsComparison} = usePageMessages();
  const htmlSource = route.path ? undefined : route.params?.htmlSource;
  const page = htmlSource
    ? {html: formatHtmlSource(htmlSource, String(roles.surface), String(roles.text))}
    : url && {url};

  return (
    <Screen
      hidesTabBar
      title={title}
      headerProps={{showSearchIcon: false}}
      background="surface"
      testID="StaticPage"
    >
      {page && (
        <ShopPage
          page={page}
          injectedScript={injectedJavascript}
          onMessage={onMessage}
          testID="StaticPage/Web"
        />
      )}
      {showsComparison && <CompareProductsSideBar containerBottom={ROOM_BELOW_COMPARISON} />}
    </Screen>
  );
}
