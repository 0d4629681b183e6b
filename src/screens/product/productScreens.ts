import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const productScreens = {
  [ScreenRoutes.Product]: lazyScreen(
    async () => (await import('./ProductScreen/ProductScreen')).ProductScreen,
  ),
  [ScreenRoutes.ProductDescription]: lazyScreen(
    async () =>
      (await import('./ProductDescriptionScreen/ProductDescriptionScreen')).ProductDescriptionScreen,
  ),
  [ScreenRoutes.ProductSpecifications]: lazyScreen(
    async () =>
      (await import('./ProductSpecificationsScreen/ProductSpecificationsScreen')).ProductSpecificationsScreen,
  ),
  [ScreenRoutes.ProductBenefits]: lazyScreen(
    async () => (await import('./ProductBenefitsScreen/ProductBenefitsScreen')).ProductBenefitsScreen,
  ),
  [ScreenRoutes.PromoPacksScreen]: lazyScreen(
    async () => (await import('./PromoPacksScreen/PromoPacksScreen')).PromoPacksScreen,
  ),
  [ScreenRoutes.VendorPage]: lazyScreen(async () => (await import('./VendorPage/VendorPage')).VendorPage),
  [ScreenRoutes.VendorsProductsScreen]: lazyScreen(
    async () => (await import('./VendorsProductsScreen/VendorsProductsScreen')).VendorsProductsScreen,
  ),
} satisfies ScreenTable;
