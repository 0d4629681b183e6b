import {act, fireEvent, screen} from '@testing-library/react-native';

import {keepCredentials, switchQuickSignIn} from '@/features/session/quickSignIn';
import {navigationRef} from '@/navigation/navigate';
import {biometrics} from '@/platform/biometrics';
import {secureStorage} from '@/platform/storage';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {GuestHeader} from './GuestHeader';

jest.mock('@/platform/biometrics', () => ({biometrics: {isAvailable: jest.fn(), authenticate: jest.fn()}}));
const {isAvailable, authenticate} = jest.mocked(biometrics);

const Other = () => null;

beforeEach(() => keepCredentials({email: 'ana@example.com', password: 'Parola123!'}));

const SIGN_IN = 'POST v2/customer-management/customer/login';
const CUSTOMER = 'GET customer-management/customer';
const customer = {id: 5, email: 'ana@example.com', first_name: 'Ana', last_name: ''};

const pressSignIn = () =>
  act(async () => {
    fireEvent.press(screen.getByTestId('Auth/LoginButton'));
    await untilIdle();
  });

test.each([
  // switched on, with a sensor, what the prompt answers, what the backend answers, the screen then, prompted
  ['a confirmed user is signed in', true, true, true, {token: 'T1'}, 'GuestHeader', 1],
  ['the backend asks for a code', true, true, true, {customer: {id: 5, telephone: '0722'}}, 'LoginScreen', 1],
  ['a refused sign-in leads to the form', true, true, true, 403, 'LoginScreen', 1],
  ['a cancelled prompt leads to the form', true, true, false, 403, 'LoginScreen', 1],
  ['switched off, the form opens at once', false, true, true, 403, 'LoginScreen', 0],
  ['without a sensor the passcode serves', false, false, true, {token: 'T1'}, 'GuestHeader', 1],
])('%s', async (_case, isOn, hasSensor, isConfirmed, answer, route, prompts) => {
  switchQuickSignIn(isOn);
  isAvailable.mockResolvedValue(hasSensor);
  authenticate.mockClear().mockResolvedValue(isConfirmed);
  const gateway = scriptGateway({[CUSTOMER]: {customer}});
  if (typeof answer === 'number') {
    gateway.fail(SIGN_IN, answer);
  } else {
    gateway.answer(SIGN_IN, answer);
  }
  const store = renderScreen(GuestHeader, {otherScreens: {LoginScreen: Other}});
  await pressSignIn();
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
  expect(store.getState().authInfo.customer_data).toEqual(route === 'GuestHeader' ? {customer} : null);
  expect(JSON.stringify(navigationRef.getRootState())).not.toContain('Parola123!');
  expect(authenticate).toHaveBeenCalledTimes(prompts);
  await secureStorage.removeItem('userToken');
});

test('a customer whose record can not be read is told so, and gets no sign-in form', async () => {
  switchQuickSignIn(true);
  isAvailable.mockResolvedValue(true);
  authenticate.mockResolvedValue(true);
  const gateway = scriptGateway({[SIGN_IN]: {token: 'T1'}});
  gateway.fail(CUSTOMER, 500);
  renderScreen(GuestHeader, {otherScreens: {LoginScreen: Other}});
  await pressSignIn();
  expect(navigationRef.getCurrentRoute()?.name).toBe('GuestHeader');
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent(
    /Datele contului tau nu au putut fi incarcate/,
  );
  await secureStorage.removeItem('userToken');
});
