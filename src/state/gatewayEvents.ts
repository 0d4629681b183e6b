/*
 * Connects the gateway to the store: maintenance, a blocked request and an ended session each
 * become an action.
 */
import {registerGatewayHandlers} from '@/gateway/gatewayHandlers';

import {setAkamaiBlocked, setMaintenance} from './general/actions';
import type {AppAction} from './rootReducer';
import {logOutUserStart} from './session/actions';

/** Answers that concern the whole app change the store, whoever asked. */
export function followGatewayEvents(dispatch: (action: AppAction) => void) {
  registerGatewayHandlers({
    // The names of the answer are changed to those of the state here. Only the number 1 makes
    // `isCampaign` true; a missing value gives false.
    onMaintenance: ({message, ends_at, is_campaign, theme}) =>
      dispatch(setMaintenance({isOn: true, message, endsAt: ends_at, isCampaign: is_campaign === 1, theme})),
    onBlocked: ({message, data}) => dispatch(setAkamaiBlocked(message, data)),
    onSessionEnded: () => dispatch(logOutUserStart()),
  });
}
