import {act, fireEvent, screen} from '@testing-library/react-native';

import type {Cart} from '@/models/cart';
import {updateCartSuccess} from '@/state/cart/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {CartDonation} from './CartDonation';

jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

const ADD = 'POST checkout/cart/item';
const CART = {
  token: 'C1',
  cart_items: {A1_1: {id: 1, sku: 'A1', seller_id: 1}},
  donation_options: {sku: 'DONATIE', sums: [10, 50]},
} as unknown as Cart;

async function openCard(cart = CART, keepsToRange = false) {
  const gateway = scriptGateway();
  const store = createAppStore();
  store.dispatch(updateCartSuccess({cart}));
  renderScreen(() => <CartDonation keepsToRange={keepsToRange} />, {name: 'Cart', store});
  await act(untilIdle);
  return gateway;
}

const type = (text: string) => fireEvent.changeText(screen.getByTestId('Donation/Amount'), text);
const shown = () => ({
  typed: screen.getByTestId('Donation/Amount').props.value,
  canAdd: !screen.getByTestId('Donation/Add').props.accessibilityState?.disabled,
  warns: screen.queryByText(/^Suma trebuie sa fie cuprinsa/) !== null,
});

afterEach(() => jest.restoreAllMocks());

test('the field accepts digits only, and warns of amounts outside 10 to 50000', async () => {
  await openCard();
  expect(shown()).toEqual({typed: '', canAdd: false, warns: false});
  const cases: [string, ReturnType<typeof shown>][] = [
    ['9', {typed: '9', canAdd: true, warns: true}],
    ['10', {typed: '10', canAdd: true, warns: false}],
    ['50000', {typed: '50000', canAdd: true, warns: false}],
    ['50001', {typed: '50001', canAdd: true, warns: true}],
    ['500010', {typed: '50001', canAdd: true, warns: true}],
    ['1,5', {typed: '50001', canAdd: true, warns: true}],
    ['', {typed: '', canAdd: false, warns: true}],
  ];
  for (const [text, expected] of cases) {
    type(text);
    expect([text, shown()]).toEqual([text, expected]);
  }
});

test('a suggested sum takes the place of the typed one, and is sent once', async () => {
  const gateway = await openCard();
  const answer = gateway.hold(ADD);
  type('5');
  fireEvent.press(screen.getByText('50 lei'));
  expect(shown()).toEqual({typed: '', canAdd: true, warns: false});
  fireEvent.press(screen.getByTestId('Donation/Add'));
  await act(untilIdle);
  fireEvent.press(screen.getByTestId('Donation/Add'));
  await act(() => answer.answer({cart: CART}));
  expect(gateway.requests.filter(({name}) => name === ADD).map(({body}) => body)).toEqual([
    {donation: 50, quantity: 1, seller_id: 1, sku: 'DONATIE'},
  ]);
  fireEvent.press(screen.getByText('50 lei'));
  expect(shown().canAdd).toBe(false);
});

test.each([
  ['cart', false, 4, '25'],
  ['older cart', true, 3, 25],
])('the %s suggests the shop’s sums, and sends a typed one', async (_, isOlder, sums, donation) => {
  const donation_options = {sku: 'DONATIE', sums: [10, 20, 30, 40]};
  const gateway = await openCard({...CART, donation_options}, isOlder);
  expect(screen.getAllByTestId('Donation/Sum')).toHaveLength(sums);
  type('25');
  fireEvent.press(screen.getByTestId('Donation/Add'));
  await act(untilIdle);
  expect(gateway.requests.find(({name}) => name === ADD)?.body).toMatchObject({donation});
});
