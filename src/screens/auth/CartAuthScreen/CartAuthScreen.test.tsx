import {act, fireEvent, screen} from '@testing-library/react-native';

import {setGlobalServices} from '@/app/start/setGlobalServices';
import {navigationRef} from '@/navigation/navigate';
import {appStorage, secureStorage} from '@/platform/storage';
import {updateCartSuccess} from '@/state/cart/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press, typeInto} from '@/testing/userActions';

import {CartAuthScreen} from './CartAuthScreen';

jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

const CHECK = 'POST customer-management/customer/check-account';
const SIGN_IN = 'POST v2/customer-management/customer/login';
const CART = 'GET checkout/cart?collect_totals=1';
const customer = {
  id: 7,
  email: 'ana@example.ro',
  first_name: 'Ana',
  last_name: 'Pop',
  telephone: '0722000111',
};
const cart = {token: 'C1', total: 10, cart_items: {}};
const signedIn = {
  [CHECK]: {},
  [SIGN_IN]: {token: 'T1'},
  'GET customer-management/customer': {customer},
  'GET customer-management/address': {addresses: [{id: 3, country_code: 'RO'}]},
  [CART]: {cart},
};

beforeAll(setGlobalServices);

const Elsewhere = () => null;
const NEXT_STEPS = ['CartDeliveryScreen', 'CartBillingScreen', 'DeliveryScreen', 'BillingScreen'];

async function openScreen(script: {[request: string]: unknown}, flags = {}, ownCart: object = cart) {
  appStorage.set('cartToken', 'C1');
  await secureStorage.removeItem('userToken');
  const gateway = scriptGateway(script);
  const store = createAppStore();
  store.dispatch(updateCartSuccess({cart: ownCart as never}));
  const otherScreens = Object.fromEntries(
    [...NEXT_STEPS, 'CartConsultantAuthScreen', 'Tab'].map(name => [name, Elsewhere]),
  );
  renderScreen(CartAuthScreen, {store, flags, otherScreens});
  await act(untilIdle);
  return {gateway, store};
}

const goOn = () => press('continueButton');
const front = () => navigationRef.getCurrentRoute()?.name;
const message = () => screen.getByTestId('GeneralMessage').props.children;

async function signIn() {
  await typeInto('emailField', customer.email);
  await goOn();
  await typeInto('passwordField', 'Parola1!');
  await goOn();
}

afterEach(() => jest.restoreAllMocks());

const topUp = {cart_items: {A_1: {sku: 'A', additional_data: {zivuzer: {name: 'x'}}}}};

test.each([
  ['delivery', {}, {}, 'CartDeliveryScreen'],
  ['delivery after correcting the e-mail', {email: 'gresit@example.ro'}, {}, 'CartDeliveryScreen'],
  ['billing for a top-up', topUp, {}, 'CartBillingScreen'],
  ['delivery of the older cart', {}, {oldCart: true}, 'DeliveryScreen'],
  ['billing of the older cart', {virtual: 1}, {oldCart: true}, 'BillingScreen'],
])('a guest goes on to %s, with the typed e-mail on the cart', async (_case, content, flags, route) => {
  const {gateway, store} = await openScreen({[CART]: {cart: {...cart, ...content}}}, flags);
  gateway.fail(CHECK, 404, {message: 'Nu exista'});
  await typeInto('emailField', 'oaspete@example.ro');
  await goOn();
  await typeInto('mobileField', '+40722333444');
  await goOn();
  expect(front()).toBe(route);
  expect(store.getState().cartInfo.cart).toMatchObject({email: 'oaspete@example.ro'});
  expect(gateway.requests.filter(({name}) => name === CHECK).map(({body}) => body)).toEqual([
    {email: 'oaspete@example.ro', source: 'checkout'},
    {email: 'oaspete@example.ro', source: 'checkout', telephone: '0722333444'},
  ]);
});

test('a cart that expires while a guest types the phone number opens, and is empty', async () => {
  const {gateway} = await openScreen({[CART]: {cart: null}});
  gateway.fail(CHECK, 404);
  await typeInto('emailField', 'oaspete@example.ro');
  await goOn();
  await typeInto('mobileField', '0722333444');
  await goOn();
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'Tab', params: {screen: 'BasketTab'}});
});

test('Enter goes on from the e-mail and from the phone number', async () => {
  const {gateway} = await openScreen({[CART]: {cart}});
  gateway.fail(CHECK, 404);
  for (const [field, text] of [
    ['emailField', 'oaspete@example.ro'],
    ['mobileField', '0722333444'],
  ] as const) {
    await typeInto(field, text);
    await act(async () => {
      fireEvent(screen.getByTestId(field), 'submitEditing');
      await untilIdle();
    });
  }
  expect(front()).toBe('CartDeliveryScreen');
});

test('a refused phone number leads nowhere, also when the shopper comes back to the screen', async () => {
  const {gateway} = await openScreen({[CART]: {cart}});
  gateway.fail(CHECK, 404);
  await typeInto('emailField', 'oaspete@example.ro');
  await goOn();
  await typeInto('mobileField', '0722333444');
  await goOn();
  expect(front()).toBe('CartDeliveryScreen');

  await act(async () => navigationRef.goBack());
  gateway.fail(CHECK, 400, {message: 'Numar blocat'});
  await goOn();
  expect(message()).toBe('Numar blocat');
  await act(async () => navigationRef.navigate('CartBillingScreen'));
  await act(async () => navigationRef.goBack());
  expect(front()).toBe('CartAuthScreen');
});

test('the answer about an e-mail that was changed meanwhile is dropped', async () => {
  const {gateway} = await openScreen({});
  const check = gateway.hold(CHECK);
  await typeInto('emailField', customer.email);
  await goOn();
  await typeInto('emailField', 'oaspete@example.ro');
  await act(() => check.answer({}));
  expect(screen.queryByTestId('passwordField')).toBeNull();
  expect(screen.getByTestId('continueButton')).toBeEnabled();
});

test('the backend sends a wrong e-mail back to be typed anew', async () => {
  const {gateway} = await openScreen({});
  gateway.fail(CHECK, 400, {message: 'Altceva'});
  await typeInto('emailField', 'oaspete@example.ro');
  await goOn();
  await typeInto('mobileField', '0722333444');
  gateway.fail(CHECK, 400, {message: 'Adresa de email este incorecta.'});
  await goOn();
  expect(message()).toBe('Adresa de email este incorecta.');
  expect(screen.queryByTestId('mobileField')).toBeNull();
});

test('a customer signs in with addresses and cart, and Back leads to the cart', async () => {
  const {store} = await openScreen(signedIn);
  await signIn();
  expect(navigationRef.getRootState()!.routes.map(({name}) => name)).toEqual(['CartDeliveryScreen']);
  expect(store.getState()).toMatchObject({
    authInfo: {customer_data: {customer}},
    accountInfo: {addresses: [{id: 3}]},
    generalInfo: {loading: false},
  });
});

test.each([
  [
    'a consultant names the client first',
    {sales_consultant_id: 5, telephone: ''},
    'CartConsultantAuthScreen',
  ],
  ['a customer without a phone number validates one', {telephone: ''}, 'CartAuthScreen'],
])('%s', async (_case, change, route) => {
  await openScreen({...signedIn, 'GET customer-management/customer': {customer: {...customer, ...change}}});
  await signIn();
  expect(front()).toBe(route);
});

test('a phone sheet that closes because another screen has opened leads to the cart only afterwards', async () => {
  await openScreen({
    ...signedIn,
    'GET customer-management/customer': {customer: {...customer, telephone: ''}},
  });
  await signIn();
  await act(async () => navigationRef.navigate('BillingScreen'));
  fireEvent.press(screen.getByTestId('PhoneValidation/Cancel', {includeHiddenElements: true}));
  await act(untilIdle);
  expect(front()).toBe('BillingScreen');

  await act(async () => navigationRef.goBack());
  await act(untilIdle);
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'Tab', params: {screen: 'BasketTab'}});
});

test.each([
  ['at once', {token: 'T9'}],
  ['after an SMS code', {data: {token: 'T9'}}],
])('a cart that held more already opens, and the customer is signed in %s', async (_case, refusal) => {
  const {gateway, store} = await openScreen(signedIn);
  const body = {statusCode: 442, messages: ['Cosul contine mai multe produse'], ...refusal};
  if ('data' in refusal) {
    gateway.answer(SIGN_IN, {customer: {id: 5, telephone: '0722123456'}});
    gateway.fail('PUT customer-management/sms-code/5/validate', 442, body);
  } else {
    gateway.fail(SIGN_IN, 442, body);
  }
  await signIn();
  if ('data' in refusal) {
    await typeInto('smsCodeField', '123456');
    await goOn();
  }
  expect(message()).toBe('Cosul contine mai multe produse');
  expect(await secureStorage.getItem('userToken')).toBe('T9');
  expect(store.getState().authInfo.customer_data).toEqual({customer});
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'Tab', params: {screen: 'BasketTab'}});
});

test.each([
  ['is asked for again when the answer holds none', true, 'CartDeliveryScreen'],
  ['that can not be read doesn’t count as empty: the cart screen loads it', false, 'Tab'],
])('after the sign-in a cart %s', async (_, isBackSoon, route) => {
  const {gateway} = await openScreen(signedIn);
  gateway.answer(CART, {});
  if (isBackSoon) {
    setTimeout(() => gateway.answer(CART, {cart}), 300);
  }
  await signIn();
  await act(() => new Promise(resolve => setTimeout(resolve, 3000)));
  expect(front()).toBe(route);
});

describe.each([
  ['e-mail check', CHECK, {}, null],
  ['sign-in', SIGN_IN, {token: 'T1'}, null],
  ['customer’s record', 'GET customer-management/customer', {customer}, 'T1'],
])('%s:', (_, request, late, token) => {
  /** Goes as far as to the held request. Time limits within `wait` (in ms) are over at once. */
  async function goOnAndWait(wait: number) {
    const {gateway, store} = await openScreen(signedIn);
    const {answer} = gateway.hold(request);
    const start = setTimeout;
    jest
      .spyOn(globalThis, 'setTimeout')
      .mockImplementation((task, delay = 0) => start(task, delay > 10_000 && delay <= wait ? 0 : delay));
    await typeInto('emailField', customer.email);
    await goOn();
    if (request !== CHECK) {
      await typeInto('passwordField', 'Parola1!');
      await goOn();
    }
    return {answer, store};
  }

  test('an answer after 36 s leads on, and the loader stays until then', async () => {
    const {answer, store} = await goOnAndWait(36_000);
    expect(store.getState().generalInfo.loading).toBe(true);
    await act(() => answer(late));
    await act(untilIdle);
    if (request === CHECK) {
      expect(screen.getByTestId('passwordField')).toBeVisible();
    } else {
      expect(front()).toBe('CartDeliveryScreen');
    }
  });

  test('the loader doesn’t wait for ever, and an even later answer opens nothing', async () => {
    const {answer, store} = await goOnAndWait(100_000);
    const shown =
      request === CHECK ? screen.getByTestId('mobileField') : screen.getByText(/^Magazinul nu a raspuns/);
    expect(shown).toBeVisible();
    expect(store.getState().generalInfo.loading).toBe(false);
    await act(() => answer(late));
    expect(front()).toBe('CartAuthScreen');
    expect(screen.queryByTestId('passwordField') === null).toBe(request === CHECK);
    expect((await secureStorage.getItem('userToken')) ?? null).toBe(token);
  });
});
