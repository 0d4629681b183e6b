import {openLink} from '@/navigation/navigate';
import {openDestination, readShopLink} from '@/navigation/openShopLink';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';

/** Opens a link of a brand's page. Categories open above it, so that Back returns to the brand. */
export function openBrandLink(link: string | undefined) {
  const destination = readShopLink(link);
  if (destination?.kind === 'screen' && destination.link.screen === ScreenRoutes.ProductsSubCategories) {
    openLink({...destination.link, tab: TabRoutes.HomeTab});
  } else if (destination) {
    openDestination(destination);
  }
}
