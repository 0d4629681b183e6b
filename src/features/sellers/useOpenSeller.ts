import {buildSettings} from '@/config/buildSettings';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

/** Opens a seller's page. Sellers without a key are the shop itself, whose key is the edition's code. */
export function useOpenSeller() {
  const navigation = useAppNavigation();
  return (urlKey: string | undefined) => {
    if (navigation.isFocused()) {
      navigation.push(ScreenRoutes.VendorPage, {url_key: urlKey || buildSettings.WEBSITE_CODE.toLowerCase()});
    }
  };
}
