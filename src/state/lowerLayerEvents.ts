/*
 * Turns callbacks of the lower layers into dispatched actions, so that those layers deal in plain
 * values only. An account change is different: its handler dispatches nothing itself, but leaves
 * the session and restarts the app.
 */
import {registerGatewayHandlers} from '@/gateway/gatewayHandlers';
import {onTabBarChange} from '@/navigation/tabBar';
import {appRestart} from '@/platform/appRestart';

import {displayTabNavigator, hideTabNavigator, setAkamaiBlocked, setMaintenance} from './general/actions';
import type {AppAction} from './rootReducer';
import {logOutUserStart} from './session/actions';
import {leaveCustomerSession} from './session/customerRequests';

/** Updates the store on events of lower layers, which can't import it: the gateway client and the tab bar. */
export function subscribeToLowerLayers(dispatch: (action: AppAction) => void) {
  registerGatewayHandlers({
    // Converts the gateway's names and number flag: is_campaign 1 becomes true, anything else
    // false.
    onMaintenance: ({message, ends_at, is_campaign, theme}) =>
      dispatch(setMaintenance({isOn: true, message, endsAt: ends_at, isCampaign: is_campaign === 1, theme})),
    onBlocked: ({message, data}) => dispatch(setAkamaiBlocked(message, data)),
    onSessionEnded: () => dispatch(logOutUserStart()),
    // The session is left first, so the restart is requested only after that call has returned.
    onAccountChanged: () => {
      leaveCustomerSession();
      appRestart.restart();
    },
  });
  onTabBarChange(isHidden => dispatch(isHidden ? hideTabNavigator() : displayTabNavigator()));
}
