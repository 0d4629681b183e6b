import {act, screen} from '@testing-library/react-native';

import {setGlobalServices} from '@/app/start/setGlobalServices';
import {appStorage, secureStorage} from '@/platform/storage';
import {getAuthInfoState} from '@/state/selectors';
import {setUserInformation, postLoginSuccess} from '@/state/session/actions';
import {store} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {DeleteConfirmationScreen} from './DeleteConfirmationScreen';
import {TokenConfirmationScreen} from './TokenConfirmationScreen';

const CUSTOMER = 'GET customer-management/customer';
const customer = {id: 7, email: 'ana@example.com', first_name: 'Ana', last_name: 'Pop'};

type Gateway = ReturnType<typeof scriptGateway>;

const patch = (token: string) =>
  `PATCH customer-management/customer/action-tokens/${encodeURIComponent(token)}`;

async function signIn() {
  setGlobalServices();
  await secureStorage.setItem('userToken', 'T1');
  store.dispatch(setUserInformation({customer}));
  store.dispatch(postLoginSuccess({customer}));
}

async function openLink(Screen: typeof TokenConfirmationScreen, token: string) {
  renderScreen(Screen, {params: {token}, store, otherScreens: {Tab: () => null}});
  await act(untilIdle);
}

afterEach(() => jest.restoreAllMocks());

test('a link that is opened again shows what it has done, and is sent once', async () => {
  const token = '../a?b';
  const gateway = scriptGateway({[patch(token)]: {messages: ['Adresa a fost schimbată.']}});
  await openLink(TokenConfirmationScreen, token);
  screen.unmount();
  gateway.fail(patch(token), 400, {message: 'Linkul a fost deja folosit.'});
  await openLink(TokenConfirmationScreen, token);
  expect(screen.getByText('Adresa a fost schimbată.')).toBeOnTheScreen();
  expect(gateway.names()).toEqual([patch(token)]);
});

test('the new e-mail is the customer’s once it is confirmed', async () => {
  await signIn();
  scriptGateway({[patch('e1')]: {}, [CUSTOMER]: {customer: {...customer, email: 'noua@example.com'}}});
  await openLink(TokenConfirmationScreen, 'e1');
  expect(getAuthInfoState(store.getState())?.customer.email).toBe('noua@example.com');
});

const CHECK = 'POST customer-management/customer/check-account';
const emailNow = (email: string) => ({customer: {...customer, email}});

test.each<
  [
    string,
    screen: typeof TokenConfirmationScreen,
    status: number,
    change: (gateway: Gateway) => void,
    said: string,
  ]
>([
  ['an account that exists', DeleteConfirmationScreen, 400, () => undefined, 'Linkul a expirat.'],
  [
    'an account that has gone, and its session',
    DeleteConfirmationScreen,
    401,
    gateway => gateway.fail(CHECK, 404),
    'Contul tau a fost sters.',
  ],
  ['an e-mail that was changed before', TokenConfirmationScreen, 400, () => undefined, 'Linkul a expirat.'],
  [
    'an e-mail that has changed since',
    TokenConfirmationScreen,
    400,
    gateway => gateway.answer(CUSTOMER, emailNow('noua@example.com')),
    'Adresa de email a fost modificata.',
  ],
])(
  'a refusal may be that of a repeated request, so the account tells: %s',
  async (_, Screen, status, change, said) => {
    await signIn();
    const gateway = scriptGateway({[CHECK]: {}, [CUSTOMER]: emailNow('alta@example.com')});
    const token = `${status} ${said}`;
    const answer = gateway.hold(patch(token));
    await openLink(Screen, token);
    change(gateway);
    await act(() => answer.fail(status, {message: 'Linkul a expirat.'}));
    expect(screen.getByText(said)).toBeOnTheScreen();
  },
);

test('a refused deletion leaves the customer signed in, a confirmed one does not', async () => {
  await signIn();
  appStorage.set('biometricLogin', 'hasActiveBiometricLogin');
  const gateway = scriptGateway();
  gateway.fail(patch('d1'), 400, {message: 'Linkul a expirat.'});
  await openLink(DeleteConfirmationScreen, 'd1');
  expect(screen.getByText('Linkul a expirat.')).toBeOnTheScreen();
  expect(getAuthInfoState(store.getState())).toBeTruthy();
  screen.unmount();

  gateway.answer(patch('d2'), {messages: ['Contul a fost șters.']});
  await openLink(DeleteConfirmationScreen, 'd2');
  expect(getAuthInfoState(store.getState())).toBeFalsy();
  expect(appStorage.getString('biometricLogin')).toBeUndefined();
});

test('a guest who deletes an account keeps the cart; a lost connection can be tried again', async () => {
  await secureStorage.removeItem('userToken');
  appStorage.set('cartToken', 'C1');
  const gateway = scriptGateway();
  await openLink(DeleteConfirmationScreen, 'd3');
  gateway.answer(patch('d3'), {messages: ['Contul a fost șters.']});
  await press('LoadFailure/Retry');
  expect(screen.getByText('Contul a fost șters.')).toBeOnTheScreen();
  expect(appStorage.getString('cartToken')).toBe('C1');
});
