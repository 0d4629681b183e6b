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

test.each([
  // switched on, with a sensor, what the prompt answers, what the backend answers, the screen then, prompted
  ['a confirmed user is signed in', true, true, true, {token: 'T1'}, 'Tab', 1],
  ['the backend asks for a code', true, true, true, {customer: {id: 5, telephone: '0722'}}, 'LoginScreen', 1],
  ['a refused sign-in leads to the form', true, true, true, 403, 'LoginScreen', 1],
  ['a cancelled prompt leads to the form', true, true, false, 403, 'LoginScreen', 1],
  ['switched off, the form opens at once', false, true, true, 403, 'LoginScreen', 0],
  ['without a sensor the passcode serves', false, false, true, {token: 'T1'}, 'Tab', 1],
])('%s', async (_case, isOn, hasSensor, isConfirmed, answer, route, prompts) => {
  switchQuickSignIn(isOn);
  isAvailable.mockResolvedValue(hasSensor);
  authenticate.mockClear().mockResolvedValue(isConfirmed);
  const gateway = scriptGateway({'GET customer-management/customer': {customer: {id: 5, first_name: 'Ana'}}});
  const signIn = 'POST v2/customer-management/customer/login';
  if (typeof answer === 'number') {
    gateway.fail(signIn, answer);
  } else {
    gateway.answer(signIn, answer);
  }
  renderScreen(GuestHeader, {otherScreens: {LoginScreen: Other, Tab: Other}});
  await act(async () => {
    fireEvent.press(screen.getByTestId('Auth/LoginButton'));
    await untilIdle();
  });
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
  expect(JSON.stringify(navigationRef.getRootState())).not.toContain('Parola123!');
  expect(authenticate).toHaveBeenCalledTimes(prompts);
  await secureStorage.removeItem('userToken');
});
