import {act, fireEvent, screen} from '@testing-library/react-native';

import {changeCustomer} from '@/features/session/changeCustomer';
import {keepCredentials, keptCredentials} from '@/features/session/quickSignIn';
import {getAuthInfoState} from '@/state/selectors';
import {setUserInformation, postLoginSuccess} from '@/state/session/actions';
import {store} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press, typeInto} from '@/testing/userActions';

import {MyAccountInformation} from './MyAccountInformation';

jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

const GET = 'GET customer-management/customer';
const PUT = 'PUT customer-management/customer';
const customer = {
  id: 7,
  email: 'ana@example.com',
  first_name: 'Ana',
  last_name: 'Popescu',
  alias: 'Ana',
  telephone: '0722123456',
  is_telephone_validated: true,
};

const sentBy = ({requests}: ReturnType<typeof scriptGateway>) =>
  requests.find(({name}) => name === PUT)?.body;

beforeEach(() => {
  // A saved profile goes back, and here is no screen below it.
  jest.spyOn(console, 'error').mockImplementation();
  store.dispatch(setUserInformation({customer}));
  store.dispatch(postLoginSuccess({customer}));
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['lastNameField', 'Po', 'Acest camp trebuie sa contina minimum 3 caractere'],
  ['firstNameField', 'A'.repeat(61), 'Acest camp trebuie sa contina maximum 60 caractere'],
  ['firstNameField', 'René', 'Foloseste doar caractere alfanumerice, diacritice romanesti,  - si spatiu'],
  ['firstNameField', '    ', 'Acest camp este obligatoriu'],
  ['aliasField', 'Anașca', 'Diacriticile nu sunt acceptate.'],
  ['aliasField', 'a b c d', 'Acest camp trebuie sa contina cel mult 3 cuvinte'],
  ['emailField', 'a@b', 'Acest camp trebuie sa contina minimum 5 caractere'],
  ['emailField', 'a@bcd', 'Introdu un email valid'],
])('%s refuses "%s" and sends nothing', async (field, text, message) => {
  const gateway = scriptGateway();
  renderScreen(MyAccountInformation, {store});
  await typeInto(field, text);
  await press('Profile/Save');
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(gateway.names()).not.toContain(PUT);
});

test('a customer record that changes meanwhile fills only the fields that nobody has edited', async () => {
  const gateway = scriptGateway({[PUT]: {messages: ['Salvat']}});
  renderScreen(MyAccountInformation, {store});
  await typeInto('firstNameField', ' Ioana ');
  await typeInto('emailField', 'ioana@example.com');
  act(() => changeCustomer(7, {alias: 'Ani', first_name: 'Maria'}));
  expect(screen.getByTestId('firstNameField').props.value).toBe(' Ioana ');
  expect(screen.getByTestId('aliasField').props.value).toBe('Ani');

  await press('Profile/Save');
  expect(sentBy(gateway)).toEqual({
    changePassword: false,
    first_name: 'Ioana',
    last_name: 'Popescu',
    email: 'ioana@example.com',
    alias: 'Ani',
    mfa_sms: 0,
  });
  expect(getAuthInfoState(store.getState())?.customer).toMatchObject({
    first_name: 'Ioana',
    email: 'ana@example.com',
  });
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent('Salvat');
});

test('what another device has changed since the start stays as it is', async () => {
  const gateway = scriptGateway({
    [GET]: {customer: {...customer, last_name: 'Marin', mfa_sms: 1}},
    [PUT]: {},
  });
  renderScreen(MyAccountInformation, {store});
  await act(untilIdle);
  await typeInto('aliasField', 'Ani');
  await press('Profile/Save');
  expect(sentBy(gateway)).toMatchObject({first_name: 'Ana', last_name: 'Marin', alias: 'Ani', mfa_sms: 1});
});

test('saving does not wait for the profile to be read again, and is not undone by it', async () => {
  const gateway = scriptGateway({[PUT]: {}});
  const reading = gateway.hold(GET);
  renderScreen(MyAccountInformation, {store});
  await typeInto('aliasField', 'Ani');
  await press('Profile/Save');
  expect(sentBy(gateway)).toMatchObject({alias: 'Ani'});
  await act(() => reading.answer({customer}));
  expect(getAuthInfoState(store.getState())?.customer.alias).toBe('Ani');
});

test('without validation by SMS the telephone is a field like the others', async () => {
  const gateway = scriptGateway({[PUT]: {}});
  renderScreen(MyAccountInformation, {store, flags: {smsVerification: false}});
  await typeInto('mobileField', '0722 000 111');
  await press('Profile/Save');
  expect(sentBy(gateway)).toMatchObject({telephone: '0722 000 111'});
});

async function changePassword() {
  renderScreen(MyAccountInformation, {store});
  await press('Schimba parola');
  await typeInto('oldPasswordField', 'Parola1!');
  await typeInto('newPasswordField', 'Parola2!');
  await typeInto('passwordConfirmField', 'Parola2!');
  await press('ChangePassword/Save');
}

test('a refused password stays in its form, any success closes it', async () => {
  const gateway = scriptGateway();
  gateway.fail(PUT, 400, {message: 'Parola veche este greșită.'});
  await changePassword();
  expect(screen.getByText('Parola veche este greșită.')).toBeOnTheScreen();
  gateway.answer(PUT, '');
  await press('ChangePassword/Save');
  expect(screen.getByText('Ti-ai setat noua parola.')).toBeOnTheScreen();
  expect(gateway.requests.at(-1)?.body).toEqual({
    changePassword: true,
    password: 'Parola1!',
    new_password: 'Parola2!',
    new_password_confirmation: 'Parola2!',
  });
});

test.each<[what: string, status: number | undefined, attempts: number, said: string]>([
  ['after a lost answer the password is tried', undefined, 2, 'Ti-ai setat noua parola.'],
  // Each attempt counts, and too many lock the account.
  ['after a refusal it is not', 422, 1, 'Parola veche este greșită.'],
])('whether the account has the new password: %s', async (_, status, attempts, said) => {
  await keepCredentials({email: customer.email, password: 'Parola1!'});
  const gateway = scriptGateway();
  const first = gateway.hold(PUT);
  await changePassword();
  gateway.answer(PUT, '');
  await act(() => first.fail(status, {message: 'Parola veche este greșită.'}));
  expect(screen.getByText(said)).toBeOnTheScreen();
  expect(gateway.names().filter(name => name === PUT)).toHaveLength(attempts);
  expect((await keptCredentials())?.password).toBe(status ? 'Parola1!' : 'Parola2!');
});

test.each([
  ['holds the change', {first_name: 'Ioana'}, /^Informatii salvate/],
  ['does not hold it', {}, /te rugam reincearca/],
])('a profile answered by something else than JSON: the account %s', async (_, change, said) => {
  const gateway = scriptGateway({
    [GET]: {customer: {...customer, ...change}},
  });
  gateway.fail(PUT, 302);
  renderScreen(MyAccountInformation, {store});
  await typeInto('firstNameField', 'Ioana');
  jest.useFakeTimers();
  await act(async () => {
    fireEvent.press(screen.getByTestId('Profile/Save'));
    await jest.advanceTimersByTimeAsync(2500);
  });
  jest.useRealTimers();
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent(said);
});
