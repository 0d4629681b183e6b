import {navigateTo, openLink} from '@/navigation/navigate';
import {openDestination, pageTitle, readShopLink} from '@/navigation/openShopLink';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';
import {tabHolds} from '@/navigation/tabScreens';

/** The bare domain of the second edition's shop. In the content of brands' pages it stands for no link. */
const NO_LINK = 'keldaro.example';

/** Opens a link of a brand's page: above that page if the home tab has the screen, so that Back returns to it. */
export function openBrandLink(link: string | undefined) {
  const destination = link === NO_LINK ? undefined : readShopLink(link);
  const target = destination?.kind === 'screen' ? destination.link : undefined;
  if (target?.screen && tabHolds(TabRoutes.HomeTab, target.screen)) {
    openLink({...target, tab: TabRoutes.HomeTab});
  } else if (destination?.kind === 'page') {
    // Only to be read: what these pages report to the app doesn't count.
    navigateTo(ScreenRoutes.WebViewScreen, {title: pageTitle(), url: destination.address});
  } else if (destination) {
    openDestination(destination);
  }
}
