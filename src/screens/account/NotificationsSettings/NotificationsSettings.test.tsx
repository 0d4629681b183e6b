import {act, fireEvent, screen} from '@testing-library/react-native';

import * as messages from '@/components/GeneralMessage/GeneralMessageProvider';
import type {Customer} from '@/models/customer';
import {consentPlatform} from '@/platform/consent';
import {consentTemplates} from '@/platform/consent/templates';
import {permissions} from '@/platform/permissions';
import {pushSdk} from '@/platform/pushSdk';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {NotificationsSettings} from './NotificationsSettings';

const NO_PERMISSION = 'Te rugam sa activezi mai intai notificarile din setarile telefonului.';
const NO_CONSENT = 'Pentru a primi notificari trebuie sa accepti setarile de confidentialitate OneSignal';

const idle = () => act(untilIdle);
const pushSwitch = () => screen.getByTestId('subscribeNotifications');

test.each([
  ['with consent and permission', [true], 'granted', true, ''],
  ['without permission', [true], 'blocked', true, NO_PERMISSION],
  ['against the consent', [false], 'granted', false, NO_CONSENT],
  // Nobody was asked for a consent, so the system isn't asked for its permission either.
  ['with an unknown consent', [], 'blocked', true, ''],
] as const)('push notifications switched on %s', async (_case, consents, permission, isOn, message) => {
  scriptGateway();
  jest
    .spyOn(consentPlatform, 'getConsents')
    .mockResolvedValue(consents.map(status => ({templateId: consentTemplates.push, status})));
  jest.spyOn(permissions, 'check').mockResolvedValue(permission);
  jest.spyOn(pushSdk, 'getSubscription').mockResolvedValue({id: 'p1', isOptedIn: false});
  const optIn = jest.spyOn(pushSdk, 'optIn').mockClear();
  renderScreen(NotificationsSettings);
  await idle();
  expect(pushSwitch().props.value).toBe(false);

  fireEvent(pushSwitch(), 'valueChange', true);
  await idle();
  expect(pushSwitch().props.value).toBe(isOn);
  expect(optIn).toHaveBeenCalledTimes(isOn ? 1 : 0);
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent(message);
});

test('consents that can be neither read nor shown are reported, and change nothing', async () => {
  scriptGateway();
  jest.spyOn(consentPlatform, 'getConsents').mockRejectedValue(new Error('no consents'));
  jest.spyOn(consentPlatform, 'showSecondLayer').mockRejectedValue(new Error('no sheet'));
  const shown = jest.spyOn(messages, 'addMessage');
  renderScreen(NotificationsSettings);
  await idle();
  fireEvent(pushSwitch(), 'valueChange', true);
  await idle();
  fireEvent.press(screen.getByText('Setari de confidentialitate'));
  await idle();
  const failure = [expect.stringMatching(/^Ne pare rau, a aparut o eroare/)];
  expect(shown.mock.calls).toEqual([failure, failure]);
  expect(pushSwitch().props.value).toBe(false);
});

test('a newsletter that was ordered stays so when the lists then fail to load', async () => {
  const LISTS = 'GET customer-management/customer_newsletters?source=account';
  const gateway = scriptGateway({
    [LISTS]: {customer_newsletters: [{id: 2, name: 'Oferte', subscribed: false, order: 1}]},
    'PUT customer-management/customer': {},
  });
  const store = createAppStore();
  store.dispatch(setUserInformation({customer: {id: 5, first_name: 'Ana'} as Customer}));
  renderScreen(NotificationsSettings, {store});
  await idle();

  gateway.fail(LISTS, 500);
  fireEvent(screen.getByTestId('Subscription/newsletters/2'), 'valueChange', true);
  await idle();
  expect(gateway.names().filter(name => name === LISTS)).toHaveLength(2);
  expect(screen.getByTestId('Subscription/newsletters/2').props.value).toBe(true);
});
