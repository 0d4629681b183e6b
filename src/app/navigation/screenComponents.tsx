import type {ComponentType} from 'react';

import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';
import {HomeScreen} from '@/screens/home/HomeScreen/HomeScreen';

import {Maintenance} from '../gates/Maintenance';
import {lazyScreen} from './lazyScreen';
import {PlaceholderScreen} from './PlaceholderScreen';

const screens: Partial<Record<ScreenRoute, ComponentType>> = {
  [ScreenRoutes.Welcome]: lazyScreen(
    async () => (await import('@/screens/welcome/WelcomeScreen/WelcomeScreen')).WelcomeScreen,
  ),
  [ScreenRoutes.MaintenanceScreen]: Maintenance,
  // The first screen of nearly every start: waiting for its code would only delay it.
  [ScreenRoutes.Home]: HomeScreen,
  [ScreenRoutes.Products]: lazyScreen(
    async () => (await import('@/screens/catalog/ProductsScreen/ProductsScreen')).ProductsScreen,
  ),
  [ScreenRoutes.ProductsCategories]: lazyScreen(
    async () => (await import('@/screens/catalog/CategoriesScreen/CategoriesScreen')).CategoriesScreen,
  ),
  [ScreenRoutes.ProductsSubCategories]: lazyScreen(
    async () =>
      (await import('@/screens/catalog/SubCategoriesScreen/SubCategoriesScreen')).SubCategoriesScreen,
  ),
  [ScreenRoutes.ProductFilters]: lazyScreen(
    async () =>
      (await import('@/screens/catalog/ProductFiltersScreen/ProductFiltersScreen')).ProductFiltersScreen,
  ),
  [ScreenRoutes.SearchScreen]: lazyScreen(
    async () => (await import('@/screens/catalog/SearchScreen/SearchScreen')).SearchScreen,
  ),
  [ScreenRoutes.BrandsScreen]: lazyScreen(
    async () => (await import('@/screens/catalog/BrandsScreen/BrandsScreen')).BrandsScreen,
  ),
  [ScreenRoutes.QRScanner]: lazyScreen(
    async () => (await import('@/screens/catalog/QRScannerScreen/QRScannerScreen')).QRScannerScreen,
  ),
};

export const screenComponent = (route: ScreenRoute): ComponentType => screens[route] ?? PlaceholderScreen;
