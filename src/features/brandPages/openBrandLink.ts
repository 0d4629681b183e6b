import {openLink} from '@/navigation/navigate';
import {openDestination, readShopLink} from '@/navigation/openShopLink';
import {TabRoutes} from '@/navigation/routes';
import {tabHolds} from '@/navigation/tabScreens';

/** Opens a link of a brand's page: above that page if the home tab has the screen, so that Back returns to it. */
export function openBrandLink(link: string | undefined) {
  const destination = readShopLink(link);
  const target = destination?.kind === 'screen' ? destination.link : undefined;
  if (target?.screen && tabHolds(TabRoutes.HomeTab, target.screen)) {
    openLink({...target, tab: TabRoutes.HomeTab});
  } else if (destination) {
    openDestination(destination);
  }
}
