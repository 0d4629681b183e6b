/*
 * Assigns a lazily loaded component to each route of the catalogue. The dynamic import sits inside
 * a function, so a screen's module is loaded when lazyScreen calls it and not when this table is
 * read.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

/**
 * satisfies checks the entries against ScreenTable but keeps the exact route names as keys in the
 * type, which an annotation could widen.
 */
export const catalogScreens = {
  [ScreenRoutes.Products]: lazyScreen(
    async () => (await import('./ProductsScreen/ProductsScreen')).ProductsScreen,
  ),
  [ScreenRoutes.ProductsCategories]: lazyScreen(
    async () => (await import('./CategoriesScreen/CategoriesScreen')).CategoriesScreen,
  ),
  [ScreenRoutes.ProductsSubCategories]: lazyScreen(
    async () => (await import('./SubCategoriesScreen/SubCategoriesScreen')).SubCategoriesScreen,
  ),
  [ScreenRoutes.ProductFilters]: lazyScreen(
    async () => (await import('./ProductFiltersScreen/ProductFiltersScreen')).ProductFiltersScreen,
  ),
  [ScreenRoutes.SearchScreen]: lazyScreen(
    async () => (await import('./SearchScreen/SearchScreen')).SearchScreen,
  ),
  [ScreenRoutes.BrandsScreen]: lazyScreen(
    async () => (await import('./BrandsScreen/BrandsScreen')).BrandsScreen,
  ),
  [ScreenRoutes.QRScanner]: lazyScreen(
    async () => (await import('./QRScannerScreen/QRScannerScreen')).QRScannerScreen,
  ),
} satisfies ScreenTable;
