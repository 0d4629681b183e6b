import {act, fireEvent, screen} from '@testing-library/react-native';

import {toast} from '@/components/Toast/toast';
import {getPaymentMethods} from '@/features/checkout/payment/paymentMethods';
import type {Cart} from '@/models/cart';
import {navigationRef} from '@/navigation/navigate';
import {getAddressesSuccess} from '@/state/addresses/actions';
import {updateCartSuccess} from '@/state/cart/actions';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {getAddressesState} from '@/state/selectors';
import {logOutUserStart, setUserInformation} from '@/state/session/actions';
import {type AppStore, createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway} from '@/testing/scriptedGateway';
import {press, typeInto} from '@/testing/userActions';
import {Text} from '@/theme/Text';

import {CartConsultantAuthScreen} from './CartConsultantAuthScreen';

const SEARCH = 'GET customer-management/customerByPhone/0722000111?sales_consultant_id=501';
const consultant = {
  id: 7,
  email: 'c@example.ro',
  first_name: 'Radu',
  last_name: 'S',
  sales_consultant_id: 501,
};
const agent = {...consultant, sales_consultant_id: null, id: 501, type: 'telesales'};
const cart = {token: 'C1', total: 10, sub_total: 10};

const Client = () => <Text testID="client">{JSON.stringify(useGeneralState().consultantModeCustomer)}</Text>;
const client = () => JSON.parse(screen.getByTestId('client', {includeHiddenElements: true}).props.children);

async function search(seller: object, script: {[request: string]: unknown} = {}) {
  const gateway = scriptGateway({'PUT checkout/cart': {cart}, ...script});
  const store = createAppStore();
  store.dispatch(setUserInformation({customer: seller as never}));
  store.dispatch(updateCartSuccess({cart}));
  const Screen = () => (
    <>
      <CartConsultantAuthScreen />
      <Client />
    </>
  );
  const otherScreens = {CartDeliveryScreen: () => null, CartBillingScreen: () => null, Tab: () => null};
  renderScreen(Screen, {name: 'CartConsultantAuthScreen', store, otherScreens});
  return {gateway, store};
}

const goOn = () => press('continueButton');

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a client with an account brings the saved addresses along', async () => {
  const addresses = [{id: 3}];
  const found = {customer: {id: 44, email: 'client@example.ro'}, addresses};
  const {gateway, store} = await search(consultant, {[SEARCH]: found});
  await typeInto('mobileField', '0722000111');
  await goOn();
  expect(navigationRef.getCurrentRoute()?.name).toBe('CartDeliveryScreen');
  // The response with the consultant's own addresses arrives late.
  act(() => void store.dispatch(getAddressesSuccess([{id: 9}])));
  expect(getAddressesState(store.getState())).toEqual(addresses);
  expect(client()).toEqual({
    isGuest: false,
    phone: '0722000111',
    email: 'client@example.ro',
    customerId: 44,
    addresses,
  });
  expect(gateway.requests.at(-1)?.body).toEqual({telephone: '0722000111', email: 'client@example.ro'});

  act(() => void store.dispatch(logOutUserStart()));
  expect(client()).toBeNull();
});

test.each([
  ['a store consultant may leave the e-mail out', consultant, ''],
  ['a phone-sales agent needs it', agent, 'client@example.ro'],
])('for a client without an account %s', async (_case, seller, email) => {
  const {gateway} = await search(seller);
  gateway.fail(SEARCH, 404);
  await typeInto('mobileField', '0722000111');
  await goOn();
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent(/^Contul clientului nu a fost gasit/);
  if (email) {
    expect(screen.getByTestId('continueButton')).toBeDisabled();
    await typeInto('emailField', email);
  }
  await goOn();
  expect(client()).toEqual({
    isGuest: true,
    phone: '0722000111',
    email,
    customerId: null,
    addresses: [],
  });
  expect(gateway.names().filter(name => name === SEARCH)).toHaveLength(1);
});

test.each([
  [
    'the consultant has signed out',
    async (store: AppStore) => void act(() => void store.dispatch(logOutUserStart())),
  ],
  ['another number was typed', () => typeInto('mobileField', '0722000112')],
  ['the consultant has left the step', async () => act(() => navigationRef.navigate('Tab'))],
  [
    'Back and Forward in a browser',
    async () => {
      const opened = navigationRef.getRootState();
      act(() => navigationRef.resetRoot({routes: [{name: 'Tab'}]}));
      act(() => navigationRef.resetRoot(opened));
    },
  ],
])('a client who is found after %s is dropped', async (_case, happen) => {
  const {gateway, store} = await search(consultant);
  const answer = gateway.hold(SEARCH);
  await typeInto('mobileField', '0722000111');
  await goOn();
  await happen(store);
  await act(() => answer.answer({customer: {id: 44}, addresses: [{id: 3}]}));
  expect(client()).toBeNull();
  expect(getAddressesState(store.getState())).toEqual([]);
  expect(navigationRef.getCurrentRoute()?.name).not.toBe('CartDeliveryScreen');
});

test('a guest whose number is saved after the consultant has left the step is dropped', async () => {
  const {gateway} = await search(consultant);
  gateway.fail(SEARCH, 404);
  await typeInto('mobileField', '0722000111');
  await goOn();
  const answer = gateway.hold('PUT checkout/cart');
  await goOn();
  act(() => navigationRef.navigate('Tab'));
  await act(() => answer.answer({cart}));
  expect(client()).toBeNull();
});

test('a client whom the consultant gives up while the cart is made ready leaves no number in it', async () => {
  const {gateway, store} = await search(consultant, {[SEARCH]: {customer: {id: 44}}});
  const lift = {charge_code: 'lift', seller_id: 1, carrier: [], selected: true};
  act(() => void store.dispatch(updateCartSuccess({cart: {...cart, shipping_services: [lift]} as never})));
  const answer = gateway.hold('PUT checkout/cart');
  await typeInto('mobileField', '0722000111');
  await goOn();
  act(() => navigationRef.navigate('Tab'));
  await act(() => answer.answer({cart}));
  expect(gateway.requests.at(-1)?.body).toHaveProperty('service');
});

test('an e-mail address that was typed for a client is not kept for the next one', async () => {
  const {gateway} = await search(agent);
  const next = '0722000112';
  gateway.fail(SEARCH, 404);
  gateway.fail(SEARCH.replace('0722000111', next), 404);
  await typeInto('mobileField', '0722000111');
  await goOn();
  await typeInto('emailField', 'client@example.ro');
  await goOn();
  await act(async () => navigationRef.goBack());
  await typeInto('mobileField', next);
  await goOn();
  expect(screen.getByTestId('emailField').props.value).toBe('');
  expect(screen.getByTestId('continueButton')).toBeDisabled();
});

test('the previous client’s payment is not selected while the cart is made ready for the next one', async () => {
  const form_data = {enable_installments: true, social_number: '1800101221144'};
  const {gateway, store} = await search(consultant, {
    [SEARCH]: {customer: {id: 44}},
    'GET checkout/cart/paymentMethod': {paymentMethods: [{code: 'pay_in_store'}]},
  });
  const ofPrevious = {
    ...cart,
    payment_method: {payment_code: 'pay_in_store', form_data},
    shipping_services: [{charge_code: 'lift', seller_id: 1, carrier: [], selected: true}],
  };
  act(() => void store.dispatch(updateCartSuccess({cart: ofPrevious as never})));
  const answer = gateway.hold('PUT checkout/cart');
  await typeInto('mobileField', '0722000111');
  await goOn();
  // The cart requests the methods when it opens, and the response may be late.
  await act(getPaymentMethods);
  await act(() => answer.answer({cart: ofPrevious}));
  expect(store.getState().cartSelection.selectedPaymentMethod?.form_data).not.toEqual(form_data);
});

test('a search without an answer does not lock the app for ever', async () => {
  const {gateway, store} = await search(consultant);
  gateway.hold(SEARCH);
  await typeInto('mobileField', '0722000111');
  jest.useFakeTimers();
  fireEvent.press(screen.getByTestId('continueButton'));
  await act(() => jest.advanceTimersByTimeAsync(50_000));
  expect(store.getState().generalInfo.loading).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(50_000));
  expect(store.getState().generalInfo.loading).toBe(false);
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent('A aparut o eroare');
});

test('codes stay in the cart, and are shown to the consultant with each new client', async () => {
  const show = jest.spyOn(toast, 'show');
  const afm = {voucher_code: 'RO40ABCDEFGH1234'};
  const voucher = {sku: 'BYBRABLAAFM', additional_data: {afm}};
  const withCodes = {
    ...cart,
    coupons: 'CADOU250,EXTRA5',
    cart_items: {TV_1: {sku: 'TV', child_items: [voucher]}},
  } as unknown as Cart;
  const {store} = await search(consultant, {
    [SEARCH]: {customer: {id: 44}},
    [SEARCH.replace('0722000111', '0722000112')]: {customer: {id: 45}},
    'PUT checkout/cart': {cart: withCodes},
  });
  act(() => void store.dispatch(updateCartSuccess({cart: withCodes})));
  const serve = async (phone: string) => {
    await typeInto('mobileField', phone);
    await goOn();
    expect(navigationRef.getCurrentRoute()?.name).toBe('CartDeliveryScreen');
    await act(async () => navigationRef.goBack());
  };
  await serve('0722000111');
  await serve('0722000111');
  expect(show).toHaveBeenCalledTimes(1);

  await serve('0722000112');
  expect(client()).toMatchObject({customerId: 45});
  expect(store.getState().cartInfo.cart?.coupons).toBe('CADOU250,EXTRA5');
  expect(show).toHaveBeenCalledTimes(2);
  expect(show).toHaveBeenCalledWith(
    expect.objectContaining({text1: 'Coduri in cos: CADOU250, EXTRA5, RO40ABCDEFGH1234'}),
  );
});

test('a client who gets only a top-up has no delivery step', async () => {
  const topUp = {...cart, cart_items: {T_1: {sku: 'T', additional_data: {zivuzer: {name: '5 EUR'}}}}};
  await search(agent, {[SEARCH]: {customer: {id: 44}}, 'PUT checkout/cart': {cart: topUp}});
  await typeInto('mobileField', '0722000111');
  await goOn();
  expect(navigationRef.getCurrentRoute()?.name).toBe('CartBillingScreen');
});
