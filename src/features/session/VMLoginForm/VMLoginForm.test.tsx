/*
 * Runs the sign-in form against a scripted gateway, with the store, storage and navigation in
 * place. `signIn` fills in the fields and presses once, and the tests then press again, change the
 * answers or open another screen. They check the requests sent, what is stored and which routes
 * remain.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';

import {navigationRef} from '@/navigation/navigate';
import {appStorage, secureStorage} from '@/platform/storage';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {decodeBase64} from '@/utils/base64';

import {VMLoginForm} from './VMLoginForm';

// Jest moves this call above the imports, so the factory loads its module with `require`.
jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

const SIGN_IN = 'POST v2/customer-management/customer/login';
const CUSTOMER = 'GET customer-management/customer';
const customer = {id: 7, email: 'ana@example.ro', first_name: 'Ana', last_name: 'Pop'};

/**
 * The password is stored as Base64, so it is decoded before comparing.
 */
const keptPassword = async () => decodeBase64((await secureStorage.getItem('biometricLoginPassword')) ?? '');
const openRoutes = () => navigationRef.getRootState()?.routes.map(({name}) => name);
/**
 * Waiting inside `act` lets the updates caused by the answers finish before anything is checked.
 */
const press = () =>
  act(async () => {
    fireEvent.press(screen.getByTestId('loginButton'));
    await untilIdle();
  });

/**
 * The typed e-mail ends in a space, as keyboards may add one. The password contains a non-ASCII
 * letter, so keeping it also tests the encoding.
 */
async function signIn(script: {[request: string]: unknown}) {
  const gateway = scriptGateway(script);
  const store = renderScreen(VMLoginForm, {otherScreens: {Tab: () => null}});
  await act(async () => {
    fireEvent.changeText(screen.getByTestId('emailField'), 'ana@example.ro ');
    fireEvent.changeText(screen.getByTestId('passwordField'), 'Pârola1!');
    await untilIdle();
  });
  await press();
  return {gateway, store};
}

// Both entries would otherwise carry over from one test to the next.
beforeEach(async () => {
  await secureStorage.removeItem('biometricLoginPassword');
  appStorage.remove('biometricLogin');
});
afterEach(() => jest.restoreAllMocks());

// The first answer brings no text of its own, so the form's message is expected; the second must
// appear word for word.
test.each([
  ['neither a token nor a code request', {}, 'Email sau parola invalid/a'],
  ['a refusal of the backend in its own words', {message: 'Cont blocat'}, 'Cont blocat'],
])('%s lets nobody in and keeps no password', async (_case, answer, message) => {
  const {store} = await signIn({[SIGN_IN]: answer});
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent(message);
  expect(store.getState().generalInfo.loading).toBe(false);
  expect(await keptPassword()).toBe('');
  expect(screen.getByTestId('loginButton')).toBeEnabled();
});

test('if the customer’s record fails to load after the sign-in, the next press only requests the record', async () => {
  // The customer request has no scripted answer and fails. The token and the password must be kept
  // nevertheless.
  const {gateway, store} = await signIn({[SIGN_IN]: {token: 'T1'}});
  expect(await secureStorage.getItem('userToken')).toBe('T1');
  expect(await keptPassword()).toBe('Pârola1!');
  expect(store.getState().generalInfo.loading).toBe(false);

  gateway.answer(CUSTOMER, {customer});
  await press();
  expect(store.getState().authInfo.customer_data).toEqual({customer});
});

test('two presses send one request, and a code that was checked is not checked twice', async () => {
  // An answer with a customer and a telephone number but no token makes the form ask for an SMS
  // code.
  const {gateway} = await signIn({
    [SIGN_IN]: {customer: {id: 5, telephone: '0722123456'}},
    'PUT customer-management/sms-code/5/validate': {data: {token: 'T2'}},
  });
  fireEvent.changeText(screen.getByTestId('smsCodeField'), '123456');
  // This press isn't awaited, so the next one follows before the check has finished.
  fireEvent.press(screen.getByTestId('loginButton'));
  await press();
  await press();
  const checks = gateway.requests.filter(({name}) => name.startsWith('PUT customer-management/sms-code'));
  expect(checks.map(({body}) => body)).toEqual([{sent_code: '123456', telephone: '0722123456'}]);
  // The first two presses lead to one request for the record, which has no scripted answer. The
  // third press asks for the record again, without another code check.
  expect(gateway.names().filter(name => name === CUSTOMER)).toHaveLength(2);
});

test('a sign-in that finishes below another screen closes the form, not that screen', async () => {
  const gateway = scriptGateway({[CUSTOMER]: {customer}});
  // Keeps the sign-in pending until another screen lies on top of the form.
  const answer = gateway.hold(SIGN_IN);
  renderScreen(() => null, {name: 'Tab', otherScreens: {VMLoginForm, Register: () => null}});
  await act(async () => navigationRef.navigate('VMLoginForm' as never));
  await act(async () => {
    fireEvent.changeText(screen.getByTestId('emailField'), 'ana@example.ro');
    fireEvent.changeText(screen.getByTestId('passwordField'), 'x');
    await untilIdle();
  });
  await press();
  await act(async () => navigationRef.navigate('Register' as never));
  await act(() => answer.answer({token: 'T1'}));
  // The form is gone from below, while the screen opened over it stays.
  expect(openRoutes()).toEqual(['Tab', 'Register']);
});
