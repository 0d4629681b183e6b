import {buildSettings} from '@/config/buildSettings';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

/** Parameters of a seller's page. Sellers without a key are the shop itself, whose key is the edition's code. */
export const sellerPageParams = (urlKey: string | undefined) => ({
  url_key: urlKey || buildSettings.WEBSITE_CODE.toLowerCase(),
});

/** Opens a seller's page. */
export function useOpenSeller() {
  const navigation = useAppNavigation();
  return (urlKey: string | undefined) => {
    if (navigation.isFocused()) {
      navigation.push(ScreenRoutes.VendorPage, sellerPageParams(urlKey));
    }
  };
}
