/*
 * Drives the card form as a shopper would, from typing to confirmation, and checks what reaches
 * two separate services. Requests to the card gateway go through the spied `fetch`, while those to
 * the shop are recorded by the scripted gateway. `open` renders the payment with a real store that
 * already holds a cart, so a test can change the cart later. What is sent is then compared with
 * `bodyOf`, and the end of a payment with the spy on `confirmOrder`.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import type {Cart} from '@/models/cart';
import {updateCartSuccess} from '@/state/cart/actions';
import {createAppStore} from '@/state/store';
import {LightTheme} from '@/testing/LightTheme';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {OrderCardPayment} from './OrderCardPayment';
import * as confirmation from '../placeOrder/confirmOrder';

// The factory requires its module itself, because jest moves this call above the imports.
jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

const ORDER = 'POST v2/checkout/order';
const DETAILS = 'POST payment/details';

const order = {increment_id: '7001', items: []};
/**
 * The `action` keeps the form open after the order is placed: `goOn` passes it to the form, and
 * its `paymentData` P1 comes back in the details request.
 */
const asksBank = {
  order,
  payment_form_data: {
    payment_result: {type: '3', data: {resultCode: 'ChallengeShopper', action: {paymentData: 'P1'}}},
  },
};
const stored = {type: 'scheme', id: '5', name: 'Card', lastFour: '0004'};

let gateway: ReturnType<typeof scriptGateway>;
let confirm: jest.SpyInstance;
let cardGateway: jest.SpyInstance;
const onClosed = jest.fn();

/**
 * Has only `ok` and `json`; code that reads another part of the response, such as its status, gets
 * undefined.
 */
const answerWith = (ok: boolean, body: object) => ({ok, json: async () => body}) as Response;

// `onClosed` is shared by all tests, so its calls have to be cleared before each one.
beforeEach(() => {
  jest.clearAllMocks();
  gateway = scriptGateway({[ORDER]: asksBank, [DETAILS]: {data: {resultCode: 'Refused'}}});
  confirm = jest.spyOn(confirmation, 'confirmOrder');
  // The spy brings no answer of its own, so a test that submits a valid typed card must queue one
  // first.
  cardGateway = jest.spyOn(globalThis, 'fetch');
});
afterEach(() => jest.restoreAllMocks());

const cartFor = (total: number) => {
  const cart = {cart_items: {A_1: {sku: 'A', additional_data: {zivuzer: {}}}}, total};
  return updateCartSuccess({cart: cart as unknown as Cart});
};

/**
 * The cart goes into the store before the render, because the component keeps the cart of its
 * first render as the one the shopper has seen.
 */
function open(paymentMethods: object = {}) {
  const store = createAppStore();
  store.dispatch(cartFor(1299.99));
  const {unmount} = render(
    <LightTheme>
      <Provider store={store}>
        <OrderCardPayment
          paymentMethods={paymentMethods}
          orderOptions={{campaigns: [{id: 1, subscribe: true}]}}
          onClosed={onClosed}
        />
      </Provider>
    </LightTheme>,
  );
  return {store, unmount};
}
function enterCard(number: string) {
  const fields = {Number: number, Expiry: '12/99', Cvc: '123', HolderName: 'Ana Pop'};
  Object.entries(fields).forEach(([name, value]) =>
    fireEvent.changeText(screen.getByTestId(`CardForm/${name}`), value),
  );
}
/**
 * Finds the first request of that name; undefined means that none was sent.
 */
const bodyOf = (name: string) => gateway.requests.find(request => request.name === name)?.body;

test('a card that is not taken can be corrected; the order then holds only what the gateway made of it', async () => {
  open();
  expect(screen.getByText('Plateste 1.299,99 lei')).toBeTruthy();
  // The last digit breaks the card checksum: the Luhn sum is 31 instead of 30, which is not a
  // multiple of 10.
  enterCard('4111111111111112');
  await press('CardForm/Submit');
  expect(screen.getByText('Cardul introdus este invalid.')).toBeTruthy();
  expect(cardGateway).not.toHaveBeenCalled();

  enterCard('4111111111111111');
  cardGateway.mockResolvedValueOnce(answerWith(false, {message: 'Cardul a expirat.'}));
  await press('CardForm/Submit');
  expect(screen.getByText('Cardul a expirat.')).toBeTruthy();
  // The card gateway is asked before the shop, so after its refusal no order exists and the same
  // form can be submitted again.
  expect(gateway.names()).toEqual([]);

  cardGateway.mockResolvedValueOnce(answerWith(true, {paymentMethod: {sealedCard: 'S1'}}));
  await press('CardForm/Submit');
  // An exact comparison, so the test fails if the typed number or the holder's name is sent along.
  expect(bodyOf(ORDER)).toEqual({
    campaigns: [{id: 1, subscribe: true}],
    payment_data: {paymentMethod: {sealedCard: 'S1'}},
  });

  await press('CardForm/Refuse');
  expect(bodyOf(DETAILS)).toEqual({
    type: 'adyen_cc',
    paymentData: 'P1',
    details: {confirmation: 'refused'},
  });
  expect(confirm.mock.calls).toEqual([[{order: expect.objectContaining(order), adyenResultCode: 'Refused'}]]);
});

test('a saved card is chosen at first and needs no typing', async () => {
  open({storedPaymentMethods: [stored]});
  expect(screen.queryByTestId('CardForm/Number')).toBeNull();
  await press('CardForm/Submit');
  expect(bodyOf(ORDER)).toMatchObject({payment_data: {paymentMethod: {storedPaymentMethodId: '5'}}});
});

test('a card isn’t charged more than its form has asked for', async () => {
  const {store} = open({storedPaymentMethods: [stored]});
  // The total rises from 1299.99 to 1500 behind the open form, which still asks for the first
  // amount.
  act(() => void store.dispatch(cartFor(1500)));
  expect(screen.getByText('Plateste 1.299,99 lei')).toBeTruthy();
  await press('CardForm/Submit');
  expect(bodyOf(ORDER)).toBeUndefined();
  expect(onClosed).toHaveBeenCalledTimes(1);
});

test('nothing is ordered by a form that has closed while the gateway looked at the card', async () => {
  // A placeholder for the type checker; the promise below replaces it with its `resolve` as soon
  // as it is created.
  let answer: (response: Response) => void = () => undefined;
  cardGateway.mockReturnValue(new Promise(resolve => (answer = resolve)));
  const {unmount} = open();
  enterCard('4111111111111111');
  await press('CardForm/Submit');
  unmount();
  await act(async () => {
    answer(answerWith(true, {paymentMethod: {sealedCard: 'S1'}}));
    // Gives a late order the time to be sent; without the wait the checks below would pass too
    // early.
    await untilIdle();
  });
  expect(gateway.names()).toEqual([]);
  expect(confirm).not.toHaveBeenCalled();
});
