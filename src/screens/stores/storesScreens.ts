/*
 * Maps the routes of the stores and reservations to screens that load on demand. Each entry gives
 * lazyScreen a function that imports one module and picks its named export, so the import starts
 * only when that function is called.
 */
import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

/**
 * `satisfies` checks the entries but keeps the exact keys in the type. The import paths have to
 * stay literals, because the bundler resolves them at build time.
 */
export const storesScreens = {
  [ScreenRoutes.StoresWrapper]: lazyScreen(
    async () => (await import('./StoresWrapper/StoresWrapper')).StoresWrapper,
  ),
  [ScreenRoutes.ShopsListScreen]: lazyScreen(
    async () => (await import('./ShopsListScreen/ShopsListScreen')).ShopsListScreen,
  ),
  [ScreenRoutes.SelectStoreScreen]: lazyScreen(
    async () => (await import('./ReserveSelectStore/ReserveSelectStore')).ReserveSelectStore,
  ),
  [ScreenRoutes.ReservationAuthScreen]: lazyScreen(
    async () => (await import('./older/ReservationAuth')).ReservationAuth,
  ),
  [ScreenRoutes.ReservationFormScreen]: lazyScreen(
    async () => (await import('./older/ReservationForm')).ReservationForm,
  ),
  [ScreenRoutes.ReservationSuccess]: lazyScreen(
    async () => (await import('./older/ReservationSuccess')).ReservationSuccess,
  ),
  [ScreenRoutes.MyReservations]: lazyScreen(
    async () => (await import('./MyReservations/MyReservations')).MyReservations,
  ),
  [ScreenRoutes.MyReservationDetails]: lazyScreen(
    async () => (await import('./MyReservationDetails/MyReservationDetails')).MyReservationDetails,
  ),
} satisfies ScreenTable;
