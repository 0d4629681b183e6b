import {Platform} from 'react-native';

import {readAhead} from '@/components/Screen/lazyComponent';
import {prefetchCategoryTree} from '@/features/categories/useCategoryTree';
import {readLink} from '@/navigation/linkState';
import {TAB_SCREENS} from '@/navigation/tabScreens';
import {prefetchBanners} from '@/screens/home/HomeScreen/bannersRequest';
import {prefetchCurrentCampaign} from '@/state/promotion/retrievePromotion';

import {shopPathOf} from '../navigation/LinkingConfig';
import {screenComponent} from '../navigation/screenComponents';

/** The screen that the page's address opens. Phones have all code at hand, and learn later which link started them. */
function linkedScreen() {
  const path = Platform.OS === 'web' ? shopPathOf(window.location.href) : undefined;
  const link = path === undefined ? undefined : readLink(path);
  return link?.screen ?? (link?.tab && TAB_SCREENS[link.tab][0]);
}

/**
 * Requests what the first screen needs before React renders: the campaign, because no screen mounts until it and the
 * customer are known, and the code of a linked screen or the data for the top of home.
 */
export function prefetchFirstScreen() {
  prefetchCurrentCampaign();
  const screen = linkedScreen();
  if (screen) {
    void readAhead(screenComponent(screen));
  } else {
    void prefetchCategoryTree();
    void prefetchBanners();
  }
}
