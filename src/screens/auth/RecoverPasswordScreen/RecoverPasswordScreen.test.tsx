import {act, fireEvent, screen} from '@testing-library/react-native';

import {navigationRef} from '@/navigation/navigate';
import {appStorage, secureStorage} from '@/platform/storage';
import {enableReturnToReservation} from '@/state/older/reservation/actions';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {RecoverPasswordScreen} from './RecoverPasswordScreen';

jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

const RESET = 'POST customer-management/customer/resetPassword/a%2F..%2Fb%3F1';

async function setPassword(userToken: string | undefined) {
  appStorage.set('cartToken', 'C1');
  await (userToken ? secureStorage.setItem('userToken', userToken) : secureStorage.removeItem('userToken'));
  scriptGateway({[RESET]: {}});
  const store = renderScreen(RecoverPasswordScreen, {
    params: {received_token: 'a/../b?1'},
    otherScreens: {Tab: () => null, LoginScreen: () => null, ReservationAuthScreen: () => null},
  });
  await act(async () => {
    fireEvent.changeText(screen.getByTestId('passwordField'), 'Parola1!');
    fireEvent.changeText(screen.getByTestId('passwordConfirmField'), 'Parola1!');
    await untilIdle();
  });
  await press('ResetPassword/Send');
  return store;
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['a guest keeps the cart', undefined, 'C1'],
  ['a signed-in customer is signed out', 'T1', undefined],
])('with a new password %s', async (_case, userToken, cartToken) => {
  await setPassword(userToken);
  expect(appStorage.getString('cartToken')).toBe(cartToken);
  expect(await secureStorage.getItem('userToken')).toBeNull();
  await press('ResetPassword/Continue');
  expect(navigationRef.getRootState()!.routes.map(({name}) => name)).toEqual(['Tab', 'LoginScreen']);
});

test('a password that was forgotten during a reservation leads back to it, once', async () => {
  const store = await setPassword(undefined);
  act(() => void store.dispatch(enableReturnToReservation()));
  await press('ResetPassword/Continue');
  expect(navigationRef.getCurrentRoute()?.name).toBe('ReservationAuthScreen');
  expect(store.getState().reservation.returnToScreen).toBe(false);
});
