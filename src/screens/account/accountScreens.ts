import {lazyScreen, type ScreenTable} from '@/components/Screen/lazyScreen';
import {ScreenRoutes} from '@/navigation/routes';

export const accountScreens: ScreenTable = {
  [ScreenRoutes.MyAccount]: lazyScreen(
    async () => (await import('./MyAccountScreen/MyAccountScreen')).MyAccountScreen,
  ),
  [ScreenRoutes.MyAddresses]: lazyScreen(async () => (await import('./MyAddresses/MyAddresses')).MyAddresses),
  [ScreenRoutes.PayUCards]: lazyScreen(
    async () => (await import('./PayUCardsScreen/PayUCardsScreen')).PayUCardsScreen,
  ),
  [ScreenRoutes.GeneralInformationScreen]: lazyScreen(
    async () => (await import('./information/GeneralInformationScreen')).GeneralInformationScreen,
  ),
  [ScreenRoutes.MyAccountStatic]: lazyScreen(
    async () => (await import('./information/MyAccountStatic')).MyAccountStatic,
  ),
  [ScreenRoutes.MyAccountStaticInfo]: lazyScreen(
    async () => (await import('./information/MyAccountStaticInfo')).MyAccountStaticInfo,
  ),
  [ScreenRoutes.FinanceScreen]: lazyScreen(
    async () => (await import('./information/FinanceScreen')).FinanceScreen,
  ),
  [ScreenRoutes.MyAccountSettingsScreen]: lazyScreen(
    async () => (await import('./settings/MyAccountSettingsScreen')).MyAccountSettingsScreen,
  ),
  [ScreenRoutes.AppearenceScreen]: lazyScreen(
    async () => (await import('./settings/AppearenceScreen')).AppearenceScreen,
  ),
  [ScreenRoutes.NotificationsSettings]: lazyScreen(
    async () => (await import('./NotificationsSettings/NotificationsSettings')).NotificationsSettings,
  ),
  [ScreenRoutes.BiometricSettingsScreen]: lazyScreen(
    async () => (await import('./settings/BiometricSettingsScreen')).BiometricSettingsScreen,
  ),
  [ScreenRoutes.Vouchers]: lazyScreen(async () => (await import('./Vouchers/Vouchers')).Vouchers),
};
