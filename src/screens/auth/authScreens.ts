/*
 * Maps the routes for signing in, registering and recovering a password to their screens. Each
 * module is imported inside a function, so its code is loaded on demand instead of together with
 * this table.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

/**
 * `satisfies` checks the table against `ScreenTable` but keeps the exact keys and screen types for
 * code that reads them.
 */
export const authScreens = {
  [ScreenRoutes.Login]: lazyScreen(async () => (await import('./LoginScreen/LoginScreen')).LoginScreen),
  [ScreenRoutes.Register]: lazyScreen(
    async () => (await import('./RegisterScreen/RegisterScreen')).RegisterScreen,
  ),
  [ScreenRoutes.SuccessRegister]: lazyScreen(
    async () => (await import('./SuccessRegisterScreen/SuccessRegisterScreen')).SuccessRegisterScreen,
  ),
  [ScreenRoutes.RecoverPassword]: lazyScreen(
    async () => (await import('./RecoverPasswordScreen/RecoverPasswordScreen')).RecoverPasswordScreen,
  ),
  [ScreenRoutes.CartAuthScreen]: lazyScreen(
    async () => (await import('./CartAuthScreen/CartAuthScreen')).CartAuthScreen,
  ),
  [ScreenRoutes.CartConsultantAuthScreen]: lazyScreen(
    async () =>
      (await import('./CartConsultantAuthScreen/CartConsultantAuthScreen')).CartConsultantAuthScreen,
  ),
} satisfies ScreenTable;
