/*
 * Ties the routes of the content screens to their components. Each entry hands lazyScreen a loader
 * with a dynamic import, so a screen's module is not imported along with this table.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

/**
 * The satisfies check keeps the exact route keys in the type, which an annotation with ScreenTable
 * could widen.
 */
export const contentScreens = {
  [ScreenRoutes.WebViewScreen]: lazyScreen(
    async () => (await import('./WebViewScreen/WebViewScreen')).WebViewScreen,
  ),
  [ScreenRoutes.StaticPageScreen]: lazyScreen(
    async () => (await import('./StaticPageScreen/StaticPageScreen')).StaticPageScreen,
  ),
  [ScreenRoutes.TermsAndConditions]: lazyScreen(
    async () =>
      (await import('./TermsAndConditionsScreen/TermsAndConditionsScreen')).TermsAndConditionsScreen,
  ),
  [ScreenRoutes.GeneralDataProtectionRegulation]: lazyScreen(
    async () =>
      (await import('./GeneralDataProtectionRegulationScreen/GeneralDataProtectionRegulationScreen'))
        .GeneralDataProtectionRegulationScreen,
  ),
  [ScreenRoutes.ServicesScreen]: lazyScreen(
    async () => (await import('./ServicesScreen/ServicesScreen')).ServicesScreen,
  ),
} satisfies ScreenTable;
