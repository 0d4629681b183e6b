import {act, fireEvent, screen} from '@testing-library/react-native';
import type {ReactNode} from 'react';

import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import {VendorService} from '@/gateway/services/VendorService';
import type {Customer} from '@/models/customer';
import {navigationRef} from '@/navigation/navigate';
import {setConsultantModeCustomer} from '@/state/addresses/actions';
import {updateCartSuccess} from '@/state/cart/actions';
import {updatePaymentMethods, updatePaymentType} from '@/state/cartSelection/actions';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {CartSummaryScreen} from './CartSummaryScreen';

jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));
// Its animation would keep the tests waiting.
jest.mock('@/components/CustomProgressBar/CustomProgressBar', () => ({CustomProgressBar: () => null}));

const ORDER = 'POST v2/checkout/order';
const PAYMENT = 'POST checkout/cart/paymentMethod';

const home = {first_name: 'Ana', street: 'Str. Mare 1', city: 'Iasi', country_code: 'RO', customer_type: 1};
const line = (sku: string, more: object = {}) => ({
  id: sku,
  sku,
  name: `Produs ${sku}`,
  seller_id: 1,
  seller_name: 'Velmar',
  quantity: 2,
  base_price: 100,
  total: 150,
  ...more,
});
const cart = {
  token: 'C1',
  total: 150,
  sub_total: 150,
  virtual: 1,
  cart_items: {A_1: line('A', {is_reserve_last_on_shelf: 1})},
  billing_address: home,
  payment_method: {payment_code: 'cash_on_delivery', payment_title: 'Numerar'},
};
const cash = {code: 'cash_on_delivery', title: 'Numerar'};
const card = {code: 'payu_cc', title: 'Card'};
const choices = [
  {id: 2, order: 2, name: '<b>Promotii</b>'},
  {id: 1, order: 1, name: 'Noutati'},
  {id: 3, order: 3, name: 'Al meu', subscribed: true},
  {id: 4, order: 4, name: 'Ascuns', visible_in_checkout: false},
];

async function open(customer?: object, more: object = {}) {
  publishServices({vendorsService: new VendorService()} as ServiceRegistry);
  const gateway = scriptGateway({
    'GET customer-management/customer_newsletters?source=checkout': {
      customer_newsletters: choices,
      customer_campaigns: [choices[0]],
    },
    'POST checkout/cart/address': {data: cart},
    [PAYMENT]: {data: cart},
  });
  const store = createAppStore();
  if (customer) {
    store.dispatch(setUserInformation({customer: customer as Customer}));
  }
  store.dispatch(updateCartSuccess({cart: {...cart, ...more} as never}));
  store.dispatch(updatePaymentMethods([cash, card]));
  store.dispatch(updatePaymentType({payment_code: 'cash_on_delivery', form_data: {}}));
  renderScreen(CartSummaryScreen, {store});
  await act(untilIdle);
  return {gateway, store};
}
const orders = ({requests}: ReturnType<typeof scriptGateway>) =>
  requests.filter(({name}) => name.startsWith(ORDER)).map(({name, body}) => [name, body]);

afterEach(() => jest.restoreAllMocks());

test('what a customer has ticked goes along with the order, which two presses send once', async () => {
  const {gateway} = await open({id: 1, email: 'ana@example.ro'});
  expect(screen.queryByText(/^Al meu|^Ascuns/)).toBeNull();
  for (const id of ['Newsletter/2', 'Newsletter/1', 'Campaign/2', 'Campaign/2', 'LastOnShelf']) {
    await press(`Summary/${id}`);
  }
  gateway.hold(ORDER);
  const send = screen.getByTestId('Summary/SendOrder');
  fireEvent.press(send);
  fireEvent.press(send);
  await act(untilIdle);
  await press('Summary/SendOrder');
  expect(orders(gateway)).toEqual([
    [
      ORDER,
      {
        newsletters: [
          {id: 1, subscribe: true},
          {id: 2, subscribe: true},
        ],
        reserve_last_product_on_shelf_user_agreement: true,
      },
    ],
  ]);
});

test('while an order is being sent, a swipe does not leave its summary', async () => {
  const {gateway} = await open({id: 1, email: 'ana@example.ro'});
  const screenOptions = () => navigationRef.getCurrentOptions();
  expect(screenOptions()).toMatchObject({gestureEnabled: true});
  const answer = gateway.hold(ORDER);
  await press('Summary/SendOrder');
  expect(screenOptions()).toMatchObject({gestureEnabled: false});
  await act(() => answer.fail(400));
  expect(screenOptions()).toMatchObject({gestureEnabled: true});
});

test.each([
  ['a store consultant', {id: 5, sales_consultant_id: 501}, 501],
  ['a phone-sales agent', {id: 6, type: 'telesales', sales_consultant_id: 9}, 6],
])('%s orders for a client', async (_, staff, number) => {
  const {gateway, store} = await open(staff);
  const client = {isGuest: true, phone: '0722000111', email: '', customerId: 77, addresses: []};
  act(() => void store.dispatch(setConsultantModeCustomer(client)));
  gateway.fail(`${ORDER}?sales_consultant_id=${number}`, 400);
  await press('Summary/SendOrder');
  expect(orders(gateway)).toEqual([
    [`${ORDER}?sales_consultant_id=${number}`, {customer_account_telephone: '0722000111'}],
  ]);
});

test('a cart without a payment method can’t be ordered; a guest reads of the account to come', async () => {
  const {gateway} = await open(undefined, {payment_method: null});
  expect(screen.getByText('Alege metoda de plata')).toBeVisible();
  expect(screen.getByTestId('Summary/SendOrder')).toBeDisabled();
  expect(screen.getByText(/cont/)).toBeVisible();
  expect(gateway.names().join()).not.toContain('newsletters');
});

test('a payment method that is no longer offered gives way to another, once the offer changes', async () => {
  const {gateway, store} = await open();
  const offer = async (methods: object[]) => {
    act(() => void store.dispatch(updatePaymentMethods(methods as never)));
    await act(untilIdle);
  };
  await offer([{...cash}, {...card}]);
  expect(gateway.names()).not.toContain(PAYMENT);
  gateway.answer(PAYMENT, {data: {...cart, payment_method: {payment_code: 'payu_cc'}}});
  await offer([{code: 'payu_wire', title: 'Transfer'}, card]);
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent(/a fost modificata si metoda de plata/);
  expect(gateway.requests.find(({name}) => name === PAYMENT)?.body).toMatchObject({payment_code: 'payu_cc'});
});

test('a cart that was free of charge and isn’t any more is not ordered as “nothing to pay”', async () => {
  const free = {payment_code: 'no_payment_required', payment_title: 'Nimic de plata'};
  const {gateway, store} = await open(undefined, {total: 0, payment_method: free});
  act(() => void store.dispatch(updatePaymentMethods([{code: free.payment_code, title: ''}])));
  const methods = gateway.hold('GET checkout/cart/paymentMethod');
  gateway.answer('POST checkout/cart/address', {data: {...cart, payment_method: free}});
  gateway.answer(PAYMENT, {data: {...cart, payment_method: free}});
  await press('Summary/SendOrder');
  await press('Summary/SendOrder');
  await act(() => methods.answer({paymentMethods: [card]}));
  expect(orders(gateway)).toEqual([]);
  expect(gateway.requests.filter(({name}) => name === PAYMENT).at(-1)?.body).toMatchObject({
    payment_code: 'payu_cc',
  });
});

test.each([
  ['is sent with the order', '2027-01-05', '2027-01-05'],
  ['is taken back once it is no longer offered', '2027-01-06', null],
])('a planned day %s', async (_, offered, sent) => {
  const {gateway} = await open(undefined, {
    virtual: 0,
    available_online: true,
    shipping_method: 'internal',
    shipping_address: {...home, delivery_date: '2027-01-05'},
    planned_shipping: {delivery_date: '2027-01-05', additional_delivery_dates: [offered]},
  });
  await press('Summary/SendOrder');
  const [delivery] = gateway.requests.filter(({name}) => name === 'POST checkout/cart/address');
  expect(delivery.body).toMatchObject({address_type: 2, delivery_date: sent});
});

const savedCard = {payment_code: 'payu_cc', form_data: {card_token: {id: '2'}}} as const;

test.each([
  ['as the cart says, and not by a choice that was never recorded', 'payu_wire', {payment_code: 'payu_wire'}],
  ['with the chosen card, which the cart doesn’t repeat', 'payu_cc', savedCard],
])('the order is paid %s', async (_, payment_code, paid) => {
  const {gateway, store} = await open();
  act(() => {
    store.dispatch(updatePaymentType(savedCard));
    store.dispatch(updateCartSuccess({cart: {...cart, payment_method: {payment_code}} as never}));
  });
  await press('Summary/SendOrder');
  expect(gateway.requests.find(({name}) => name === PAYMENT)?.body).toMatchObject(paid);
});
