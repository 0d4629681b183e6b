import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {buildSettings} from '@/config/buildSettings';
import type {AccountMenu, AccountMenuEntry} from '@/features/menus/accountMenu';
import {MenuScreen} from '@/features/menus/MenuScreen';
import {openMenuEntry} from '@/features/menus/openMenuEntry';
import {ScreenRoutes} from '@/navigation/routes';
import {canOpenAddress, openAddress} from '@/platform/links';
import {isIOS} from '@/theme/scaling';
import {getPageURL} from '@/utils/webAddresses';

const PADDED_ENDS =
  "document.body && Object.assign(document.body.style, {paddingTop: '10px', paddingBottom: '10px'});";

const offer = (title: string, page: string): AccountMenuEntry => ({
  description: title,
  hasArrow: true,
  customScreenRedirect: {
    screen: ScreenRoutes.WebViewScreen,
    params: {title, url: getPageURL(`/solutii-finantare/${page}/`), injectedJavascript: PADDED_ENDS},
  },
});

const providerApp: AccountMenuEntry = {description: 'Aplicatia mobila Fintara', hasArrow: true};

const defaultMenuFinance: AccountMenu = [
  {
    children: [
      offer('Rate online', 'credit-online'),
      offer('Credit in magazin', 'credit-consum-traditional'),
      offer('Carduri de credit', 'sisteme-rate-valabile-pentru-posesorii-cardurilor-credit'),
      providerApp,
    ],
  },
];

/** Opens the credit provider's app in the app store. */
async function openAppOrStore() {
  const address = isIOS ? buildSettings.FINTARA_APP_IOS_URL : buildSettings.FINTARA_APP_ANDROID_URL;
  if ((await canOpenAddress(address)) && !(await openAddress(address))) {
    addMessage('Aplicatia nu se poate deschide', 'error');
  }
}

/** The ways to buy in instalments. */
export const FinanceScreen = () => (
  <MenuScreen
    title="Finantare"
    menu={defaultMenuFinance}
    onPress={entry => void (entry === providerApp ? openAppOrStore() : openMenuEntry(entry))}
  />
);
