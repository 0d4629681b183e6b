/*
 * Drives the registration screen through its real form and hooks, with a scripted gateway in place
 * of the backend and mocked biometrics. `register` renders the screen and fills the form, `submit`
 * presses the button, and the tests then look at the route reached, the requests sent and the
 * credentials kept. Storage is shared between the tests, so the entries for quick sign-in are
 * removed before each one. The gateway has to be scripted before the screen renders, and every
 * step waits until pending work has settled.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';

import {setGlobalServices} from '@/app/start/setGlobalServices';
import {navigationRef} from '@/navigation/navigate';
import {biometrics} from '@/platform/biometrics';
import {appStorage, secureStorage} from '@/platform/storage';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {decodeBase64} from '@/utils/base64';

import {RegisterScreen} from './RegisterScreen';
import {SuccessRegisterScreen} from '../SuccessRegisterScreen/SuccessRegisterScreen';

jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));
// By default the device has biometrics and the check succeeds. A test that needs a refusal
// overrides a single call.
jest.mock('@/platform/biometrics', () => ({
  biometrics: {isAvailable: jest.fn(async () => true), authenticate: jest.fn(async () => true)},
}));

const REGISTER = 'POST customer-management/customer';
const SIGN_IN = 'POST v2/customer-management/customer/login';
/**
 * The keys are the test IDs of the inputs, which lets `register` fill the form in a loop. The
 * spaces in the phone number matter: one test expects them to be sent unchanged, another expects
 * them to be gone.
 */
const values = {
  firstNameField: 'Ana',
  lastNameField: 'Pop',
  emailField: 'ana@example.ro',
  mobileField: '0722 000 111',
  passwordField: 'Parolă1!',
  passwordConfirmField: 'Parolă1!',
};

/**
 * Leaves the form complete and valid but not yet submitted, so a test can still script answers or
 * switch on quick sign-in. The returned gateway gives access to the recorded requests.
 */
async function register(script: {[request: string]: unknown}, flags = {}) {
  setGlobalServices();
  const gateway = scriptGateway(script);
  renderScreen(RegisterScreen, {
    flags,
    otherScreens: {SuccessRegister: SuccessRegisterScreen, Tab: () => null},
  });
  // The inputs must be on screen before they can be filled, so the work started by the first
  // render settles here.
  await act(untilIdle);
  await act(async () => {
    Object.entries(values).forEach(([testId, text]) =>
      fireEvent.changeText(screen.getByTestId(testId), text),
    );
    fireEvent.press(screen.getByTestId('acceptTerms'));
    await untilIdle();
  });
  return gateway;
}

const submit = () =>
  act(async () => {
    fireEvent.press(screen.getByTestId('registerButton'));
    await untilIdle();
  });
/**
 * A missing entry is read as empty text, so a test can compare the result with a string and needs
 * no case for null.
 */
const keptPassword = async () => decodeBase64((await secureStorage.getItem('biometricLoginPassword')) ?? '');

beforeEach(async () => {
  appStorage.remove('biometricLogin');
  appStorage.remove('biometricLoginEmail');
  await secureStorage.removeItem('biometricLoginPassword');
});
afterEach(() => jest.restoreAllMocks());

test('a refused registration keeps no credentials, an accepted one does', async () => {
  const gateway = await register({});
  gateway.fail(REGISTER, 400, {message: 'Exista deja un cont'});
  await submit();
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent('Exista deja un cont');
  expect(await keptPassword()).toBe('');

  // The same form is submitted a second time, now with success. This shows that the refusal left
  // the form filled in and usable.
  gateway.answer(REGISTER, {customer: {id: 9}});
  await submit();
  expect(await keptPassword()).toBe(values.passwordField);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'SuccessRegister',
    params: {email: values.emailField},
  });
  // `toEqual` also rejects additional fields: with the newsletter box left alone, the body must
  // have no `newsletters` entry. The phone number goes out as typed, because the flag for foreign
  // numbers is off here.
  expect(gateway.requests.at(-1)?.body).toEqual({
    first_name: 'Ana',
    last_name: 'Pop',
    email: values.emailField,
    telephone: values.mobileField,
    password: values.passwordField,
    password_confirm: values.passwordField,
    country_code: 'RO',
  });
});

test('after a lost answer the new account shows that the registration succeeded', async () => {
  const CHECK = 'POST customer-management/customer/check-account';
  const gateway = await register({});
  // The order of the script matters. The check sent along with the registration gets this 404 and
  // finds the e-mail free, while the registration itself is held open. The check then starts to
  // answer with success before the registration fails, so the second look finds an account that
  // wasn't there before.
  gateway.fail(CHECK, 404);
  const answer = gateway.hold(REGISTER);
  await submit();
  gateway.answer(CHECK, {});
  await act(() => answer.fail());
  expect(navigationRef.getCurrentRoute()?.name).toBe('SuccessRegister');
  // Success was concluded from the account check, so the registration must not have been sent
  // again.
  expect(gateway.names().filter(name => name === REGISTER)).toHaveLength(1);
});

test('where numbers of other countries are taken, each is sent in its international form', async () => {
  const gateway = await register({[REGISTER]: {}}, {abroadDelivery: true});
  await submit();
  // '0722 000 111' loses its spaces and its leading zero and gains the prefix: '+40722000111'.
  expect(gateway.requests.at(-1)?.body).toMatchObject({telephone: '+40722000111', country_code: 'RO'});
});

// The columns are the case's name, the backend's answer to the sign-in and the route that the
// customer ends on. A token leads on to the tabs, while an answer with only a customer stays on
// the success screen and asks for the code.
test.each([
  ['signs the new customer in at once', {token: 'T1'}, 'Tab'],
  [
    'goes on with the SMS code that the backend asks for',
    {customer: {id: 5, telephone: '0722'}},
    'SuccessRegister',
  ],
])('quick sign-in, switched on before, %s', async (_case, answer, route) => {
  const gateway = await register({
    [REGISTER]: {},
    [SIGN_IN]: answer,
    'GET customer-management/customer': {customer: {id: 9, first_name: 'Ana'}},
  });
  // The switch is turned on before the submission, because the credentials are kept as part of
  // finishing the registration.
  await act(async () => {
    fireEvent(screen.getByTestId('biometricLogin'), 'valueChange', true);
    await untilIdle();
  });
  await submit();
  expect(biometrics.authenticate).toHaveBeenCalled();
  expect(gateway.requests.find(({name}) => name === SIGN_IN)?.body).toEqual({
    email: values.emailField,
    password: values.passwordField,
  });
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
  // Both sides are booleans, so one line covers both cases: the code field must be there on the
  // success screen and absent after the sign-in.
  expect(screen.queryByTestId('smsCodeField') !== null).toBe(route === 'SuccessRegister');
});

test('quick sign-in stays off when the biometric check is cancelled, and older credentials are removed', async () => {
  // Stands for credentials left from an earlier sign-in. The cancelled check must remove them as
  // well as leave the switch off.
  await secureStorage.setItem('biometricLoginPassword', 'x');
  jest.mocked(biometrics.authenticate).mockResolvedValueOnce(false);
  await register({});
  await act(async () => {
    fireEvent(screen.getByTestId('biometricLogin'), 'valueChange', true);
    await untilIdle();
  });
  expect(screen.getByTestId('biometricLogin').props.value).toBe(false);
  expect(appStorage.getString('biometricLogin')).toBeUndefined();
  expect(await secureStorage.getItem('biometricLoginPassword')).toBeNull();
});
