import {fireEvent, screen, within} from '@testing-library/react-native';

import {GIFT_CARD_SKU} from '@/constants/constants';
import type {Cart} from '@/models/cart';
import {useRouteParams} from '@/navigation/routeParams';
import {updateCartSuccess} from '@/state/cart/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway} from '@/testing/scriptedGateway';
import {Text} from '@/theme/Text';

import {BasketItemVendors} from './BasketItemVendors';

const line = (sku: string, more: object = {}) => ({
  id: sku.length,
  sku,
  name: `Produs ${sku}`,
  seller_id: 1,
  seller_name: 'Velmar',
  quantity: 1,
  ...more,
});

const OpenedProduct = () => <Text testID="Opened">{JSON.stringify(useRouteParams<'ProductScreen'>())}</Text>;

function showOrder(cart: object) {
  scriptGateway();
  const store = createAppStore();
  store.dispatch(updateCartSuccess({cart: {token: 'C', ...cart} as unknown as Cart}));
  renderScreen(BasketItemVendors, {store, otherScreens: {ProductScreen: OpenedProduct}});
}
const priceIn = (testID: string) =>
  within(screen.getByTestId(testID))
    .getAllByText(/\d/)
    .map(({props}) => [props.children].flat().join(''))
    .join(' ');

afterEach(() => jest.restoreAllMocks());

test('a promo pack costs its price as often as it is bought, and its products lead to their pages', () => {
  const products = [line('A', {price: 50}), line('BB', {price: 70})];
  const pack = {
    id: 1,
    seller_id: 1,
    name: 'Pachet',
    quantity: 3,
    selling_price: 100.1,
    base_price: 120,
    products,
  };
  showOrder({bundle_items: {P_1: pack}});
  expect(priceIn('SummaryBundle/Price')).toContain('300, 30');
  fireEvent.press(screen.getByText('Produs BB'));
  expect(screen.getByTestId('Opened')).toHaveTextContent(/"productSKU":"BB"/);
});

test('a resealed unit leads to its product, a gift card nowhere', () => {
  showOrder({
    cart_items: {
      R: line('ABC-R12', {additional_data: {resealed_code: 'R12'}}),
      G: line(GIFT_CARD_SKU, {name: 'Card cadou'}),
    },
  });
  fireEvent.press(screen.getByText('Card cadou'));
  expect(screen.queryByTestId('Opened')).toBeNull();
  fireEvent.press(screen.getByText('Produs ABC-R12'));
  expect(screen.getByTestId('Opened')).toHaveTextContent(/"productSKU":"ABC"/);
});

test.each([
  ['what a new unit costs', 300, /Nou: 300/],
  ['nothing when the cart repeats its own price', 200, /Nou/],
])('an open-box unit is compared with %s', (_, base_price, text) => {
  const unit = line('A-R1', {
    base_price,
    selling_price: 200,
    total: 200,
    additional_data: {resealed_code: 'R1'},
  });
  showOrder({cart_items: {R: unit}});
  expect(screen.queryAllByText(text)).toHaveLength(base_price === 300 ? 1 : 0);
});

test('a seller has a row for each charge there is, and none for free transport', () => {
  const cart = {cart_items: {A: line('A')}, sub_totals: {1: 40}, totals: {1: 40}};
  showOrder(cart);
  expect(screen.getAllByText(/:$/).map(({props}) => props.children)).toEqual(['Cost produse:', 'Subtotal:']);
  showOrder({...cart, shipping_taxes: [{seller_id: 1, name: 'Curier', value: 20}]});
  screen.getByText('Curier:');
  screen.getByText('20,00 lei');
});

test('where charges are combined a seller has one sum; a planned day takes the place of the estimates', () => {
  showOrder({
    cart_items: {A: line('A')},
    items_order: [{sku: 'A', estimated_delivery: {estimated_delivery_days: '2-3'}}],
    mktp_combined_taxes: true,
    planned_shipping: {delivery_date: '2027-03-07'},
    sub_totals: {1: 40},
    totals: {1: 55},
  });
  expect(screen.getByText('40,00 lei')).toBeVisible();
  expect(screen.queryByText('55,00 lei')).toBeNull();
  expect(screen.getAllByText(/Livrare prin/)).toHaveLength(1);
  expect(screen.queryByText(/2-3/)).toBeNull();
});
