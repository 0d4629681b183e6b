import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const accountScreens = {
  [ScreenRoutes.MyAccount]: lazyScreen(
    async () => (await import('./MyAccountScreen/MyAccountScreen')).MyAccountScreen,
  ),
  [ScreenRoutes.MyAddresses]: lazyScreen(async () => (await import('./MyAddresses/MyAddresses')).MyAddresses),
  [ScreenRoutes.PayUCards]: lazyScreen(
    async () => (await import('./PayUCardsScreen/PayUCardsScreen')).PayUCardsScreen,
  ),
  [ScreenRoutes.GeneralInformationScreen]: lazyScreen(
    async () =>
      (await import('./GeneralInformationScreen/GeneralInformationScreen')).GeneralInformationScreen,
  ),
  [ScreenRoutes.MyAccountStatic]: lazyScreen(
    async () => (await import('./MyAccountStatic/MyAccountStatic')).MyAccountStatic,
  ),
  [ScreenRoutes.MyAccountStaticInfo]: lazyScreen(
    async () => (await import('./MyAccountStaticInfo/MyAccountStaticInfo')).MyAccountStaticInfo,
  ),
  [ScreenRoutes.FinanceScreen]: lazyScreen(
    async () => (await import('./FinanceScreen/FinanceScreen')).FinanceScreen,
  ),
  [ScreenRoutes.MyAccountSettingsScreen]: lazyScreen(
    async () => (await import('./MyAccountSettingsScreen/MyAccountSettingsScreen')).MyAccountSettingsScreen,
  ),
  [ScreenRoutes.AppearenceScreen]: lazyScreen(
    async () => (await import('./AppearenceScreen/AppearenceScreen')).AppearenceScreen,
  ),
  [ScreenRoutes.NotificationsSettings]: lazyScreen(
    async () => (await import('./NotificationsSettings/NotificationsSettings')).NotificationsSettings,
  ),
  [ScreenRoutes.BiometricSettingsScreen]: lazyScreen(
    async () => (await import('./BiometricSettingsScreen/BiometricSettingsScreen')).BiometricSettingsScreen,
  ),
  [ScreenRoutes.Vouchers]: lazyScreen(async () => (await import('./Vouchers/Vouchers')).Vouchers),
} satisfies ScreenTable;
