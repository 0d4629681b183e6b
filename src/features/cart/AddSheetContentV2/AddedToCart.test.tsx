import {StackActions} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import {VendorService} from '@/gateway/services/VendorService';
import type {Cart} from '@/models/cart';
import {navigationRef} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {updateCartSuccess} from '@/state/cart/actions';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {Text} from '@/theme/Text';

import {AddedToCart} from './AddedToCart';
import {showAddedToCart} from './showAddedToCart';

jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));
jest.setTimeout(20_000);

const CROSS_SELL = 'GET cross-sell/A1';
const CASE = {sku: 'H1', name: 'Husa', price: 10, regular_price: 10, stock_status: 1};
const ACCESSORIES = {data: {cross_sell_tabs: [{title: 'Huse', products: [CASE]}]}};

const line = (id: number, sku: string, seller_id: number, name: string) => ({
  id,
  sku,
  seller_id,
  name,
  quantity: 1,
});
const cartOf = (lines: ReturnType<typeof line>[], packs: object = {}) =>
  ({
    token: 'C1',
    cart_items: Object.fromEntries(lines.map(item => [`${item.sku}_${item.seller_id}`, item])),
    bundle_items: packs,
  }) as unknown as Cart;

const Other = () => <Text>Alt ecran</Text>;

function openShop(cart: Cart) {
  publishServices({vendorsService: new VendorService()} as ServiceRegistry);
  const store = renderScreen(AddedToCart, {
    name: 'Shop',
    otherScreens: {[ScreenRoutes.CartScreen]: Other, [ScreenRoutes.Product]: Other},
  });
  const receive = (next: Cart) => act(() => void store.dispatch(updateCartSuccess({cart: next})));
  receive(cart);
  return {receive, present: () => store.getState().cartInfo.cart};
}

const settle = () => act(untilIdle);
const goOn = jest.fn();
const add = async (sku: string, seller_id: number, before?: Cart | null) => {
  act(() => showAddedToCart({sku, seller_id, before, onContinue: goOn}));
  await settle();
  await settle();
};

// Here the sheet is rendered in a screen, which others can cover.
const isOpen = () => screen.queryByTestId('addedToCart', {includeHiddenElements: true}) !== null;

beforeEach(() => goOn.mockClear());
afterEach(() => jest.restoreAllMocks());

test('the line of the seller who was chosen is confirmed, with the way to that seller', async () => {
  scriptGateway({
    [CROSS_SELL]: ACCESSORIES,
    'GET cms/sellers/?filter=id:25': {sellers: [{id: 25, name: 'Casa Noua', url_key: 'casa-noua'}]},
  });
  openShop(cartOf([line(1, 'A1', 1, 'De la magazin'), line(2, 'A1', 25, 'De la partener')]));
  await add('A1', 25);
  screen.getByText('De la partener');
  screen.getByText('Casa Noua');
  expect(screen.queryByText('De la magazin')).toBeNull();
});

test('a product that has completed a pack is found in the pack', async () => {
  scriptGateway({[CROSS_SELL]: {data: {}}});
  const pack = {id: 9, seller_id: 1, name: 'Pachet', quantity: 1, products: [line(3, 'A1', 1, 'In pachet')]};
  openShop(cartOf([], {'9_1': pack}));
  await add('A1', 1);
  screen.getByText('In pachet');
  expect(screen.queryByText('Accesorii')).toBeNull();
});

test('a product of a pack opens above the page of the product that was added', async () => {
  scriptGateway({[CROSS_SELL]: {data: {}}});
  const products = [line(3, 'A1', 1, 'Telefon'), line(4, 'B1', 1, 'Husa')];
  openShop(cartOf([], {'9_1': {id: 9, seller_id: 1, name: 'Pachet', quantity: 1, products}}));
  act(() => navigationRef.dispatch(StackActions.push(ScreenRoutes.Product, {productSKU: 'A1'})));
  await add('A1', 1);
  fireEvent.press(screen.getByText('Husa', {includeHiddenElements: true}));
  await settle();
  expect(
    navigationRef
      .getRootState()
      ?.routes.slice(1)
      .map(({params}) => params),
  ).toEqual([{productSKU: 'A1'}, {productSKU: 'B1'}]);
  expect(isOpen()).toBe(false);
});

test('a product that is also in a pack is confirmed by its own line, and gone with it', async () => {
  scriptGateway({[CROSS_SELL]: {data: {}}});
  const packs = {
    '9_1': {id: 9, seller_id: 1, name: 'Pachet', quantity: 1, products: [line(3, 'A1', 1, 'In pachet')]},
  };
  const {receive} = openShop(cartOf([line(1, 'A1', 1, 'Telefon')], packs));
  await add('A1', 1);
  screen.getByText('Telefon');
  expect(screen.queryByText('In pachet')).toBeNull();
  receive(cartOf([], packs));
  expect(isOpen()).toBe(false);
});

test('of several packs with the product the one that has changed is confirmed', async () => {
  scriptGateway({[CROSS_SELL]: {data: {}}});
  const packs = (quantity: number) => ({
    '8_1': {id: 8, seller_id: 1, quantity, products: [line(3, 'A1', 1, 'In primul pachet')]},
    '9_1': {id: 9, seller_id: 1, quantity: 1, products: [line(4, 'A1', 1, 'In al doilea pachet')]},
  });
  const {receive, present} = openShop(cartOf([], packs(1)));
  const before = present();
  receive(cartOf([], packs(2)));
  await add('A1', 1, before);
  screen.getByText('In primul pachet');
  expect(screen.queryByText('In al doilea pachet')).toBeNull();
});

test('the sheet closes when its line is removed, and stays closed when the line is added again', async () => {
  scriptGateway({[CROSS_SELL]: ACCESSORIES});
  const cart = cartOf([line(1, 'A1', 1, 'Telefon')]);
  const {receive} = openShop(cart);
  await add('A1', 1);
  expect(isOpen()).toBe(true);
  receive(cartOf([]));
  expect(isOpen()).toBe(false);
  expect(goOn).toHaveBeenCalledTimes(1);
  receive(cart);
  expect(isOpen()).toBe(false);
});

test('what the cart lacks is not confirmed', async () => {
  scriptGateway({[CROSS_SELL]: ACCESSORIES});
  openShop(cartOf([line(1, 'B1', 1, 'Telefon')]));
  await add('A1', 1);
  expect(isOpen()).toBe(false);
  await add('A1', 1);
  expect(isOpen()).toBe(false);
});

test('accessories that are late do not hold up the confirmation', async () => {
  const gateway = scriptGateway();
  const accessories = gateway.hold(CROSS_SELL);
  openShop(cartOf([line(1, 'A1', 1, 'Telefon')]));
  await add('A1', 1);
  expect(isOpen()).toBe(false);
  await waitFor(() => expect(isOpen()).toBe(true), {timeout: 3000});
  await act(() => accessories.answer(ACCESSORIES));
  screen.getByText('Accesorii');
});

test('a sheet that was left before it opened waits for the accessories of the next product', async () => {
  const gateway = scriptGateway();
  gateway.hold(CROSS_SELL);
  openShop(cartOf([line(1, 'A1', 1, 'Telefon'), line(2, 'B1', 1, 'Husa')]));
  await add('A1', 1);
  act(() => navigationRef.dispatch(StackActions.push(ScreenRoutes.Product)));
  await act(() => new Promise(resolve => setTimeout(resolve, 1200)));
  const accessories = gateway.hold('GET cross-sell/B1');
  await add('B1', 1);
  expect(isOpen()).toBe(false);
  await act(() => accessories.answer(ACCESSORIES));
  expect(isOpen()).toBe(true);
});

test('an accessory opens above the screen and takes the sheet away; over the cart there is none', async () => {
  scriptGateway({[CROSS_SELL]: ACCESSORIES});
  openShop(cartOf([line(1, 'A1', 1, 'Telefon')]));
  await add('A1', 1);
  fireEvent.press(screen.getByText('Husa', {includeHiddenElements: true}));
  await settle();
  expect(navigationRef.getCurrentRoute()?.params).toEqual({productSKU: 'H1', productName: 'Husa'});
  expect(isOpen()).toBe(false);

  await add('A1', 1);
  expect(isOpen()).toBe(true);
  act(() => navigationRef.dispatch(StackActions.push(ScreenRoutes.CartScreen)));
  expect(isOpen()).toBe(false);
  await add('A1', 1);
  expect(isOpen()).toBe(false);
  expect(goOn).not.toHaveBeenCalled();
});
