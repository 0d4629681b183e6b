import {CommonActions} from '@react-navigation/native';
import {act, fireEvent, screen, within} from '@testing-library/react-native';
import type {ReactNode} from 'react';

import {setGlobalServices} from '@/app/start/setGlobalServices';
import {navigationRef, openCart} from '@/navigation/navigate';
import {appStorage} from '@/platform/storage';
import {readCart} from '@/state/cart/readCart';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press, typeInto} from '@/testing/userActions';

import {OrderDetailsScreen} from './OrderDetailsScreen';

jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));
jest.mock('@/navigation/navigate', () => ({
  ...jest.requireActual('@/navigation/navigate'),
  openCart: jest.fn(),
}));

const ORDER = 'GET oms/orders/7';
const INVOICES = 'GET oms/invoices?increment_id=2700007';
const CART = 'GET checkout/cart?collect_totals=1';
const REORDER = 'POST checkout/reorder';

const item = (product_sku: string) => ({
  id: product_sku,
  product_sku,
  product_name: `Produs ${product_sku}`,
  price: 10,
  qty_ordered: 1,
  row_total: 10,
  additional_data: {},
});
const order = (status_code: string, skus: string[] = [], seller: object = {seller_id: 1}) => ({
  order: {
    id: 7,
    increment_id: '2700007',
    registered_at: '2027-01-01T10:00:00',
    grand_total: 30,
    status: 'Comanda livrata',
    status_code,
    additional_data: {product_skus: skus},
    suborders: [{id: 1, seller_name: 'Velmar', status: '', items: skus.map(item), ...seller}],
  },
});
const cartWith = (quantity: number, sku = 'A') => ({
  cart: {token: 'C1', cart_items: {A_1: {id: 1, sku, quantity}}},
});

async function open(script: {[request: string]: unknown}, orderId: string | number = 7) {
  setGlobalServices();
  jest.mocked(openCart).mockClear();
  appStorage.set('cartToken', 'C1');
  const gateway = scriptGateway({[INVOICES]: {}, ...script});
  renderScreen(OrderDetailsScreen, {params: {orderId}});
  await act(untilIdle);
  return gateway;
}

async function sendReview() {
  await typeInto('AddReview/Content', 'A livrat repede, ambalat bine.');
  await press('acceptTermsButton');
  await press('gdprButton');
  await press('continueButton');
}

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('an order that could not be read can be asked for again', async () => {
  const gateway = await open({});
  expect(screen.queryByTestId('Order/Total')).toBeNull();
  gateway.answer(ORDER, order('registered'));
  await press('LoadFailure/Retry');
  expect(screen.getByTestId('Order/Total')).toHaveTextContent('30,00 lei');
});

describe('stars', () => {
  const skus = ['A', 'REVIEWED', 'REFUSED', 'OLD', 'TOPUP', 'CARDCADOURETAIL'];
  const product = (id: number, sku: string, type_id = 'simple') => ({id, sku, type_id});
  const script = {
    [`GET catalog/product?filter=status:1&filter=sku:${skus.join('_')}`]: {
      products: [
        product(1, 'A'),
        product(2, 'REVIEWED'),
        product(3, 'REFUSED'),
        product(5, 'TOPUP', 'zivuzer'),
        product(6, 'CARDCADOURETAIL'),
      ],
    },
    'GET customer/reviews?limit=999&page=0&productId=1&productId=2&productId=3': {items: [{productId: 2}]},
    'GET review/reviews/eligible_post?sku=A&productId=1': {is_eligible: true},
    'GET review/reviews/eligible_post?sku=REFUSED&productId=3': {is_eligible: false},
  };

  test.each([
    ['delivered', ['Nota pentru Produs A']],
    ['processing', []],
  ])('%s: %j', async (status, rated) => {
    await open({...script, [ORDER]: order(status, skus)});
    const pickers = screen.queryAllByLabelText(/^Nota pentru/);
    expect(pickers.map(({props}) => props.accessibilityLabel)).toEqual(rated);
  });

  test('after a review the order is read again', async () => {
    const gateway = await open({...script, [ORDER]: order('delivered', skus), 'POST review/reviews': {}});
    await press('Review/Star/5');
    await typeInto('AddReview/Title', 'Foarte bun');
    await sendReview();
    expect(gateway.names().filter(name => name === ORDER)).toHaveLength(2);
  });
});

test.each([
  ['whose goods have arrived', {seller_id: 12, status_code: 'completed'}, true],
  ['whose goods are on their way', {seller_id: 12, status_code: 'processing'}, false],
  ['who was reviewed', {seller_id: 12, status_code: 'completed', has_seller_review: true}, false],
  ['who is the shop itself', {seller_id: 1, status_code: 'completed'}, false],
])('a seller %s can be reviewed: %j %s', async (_case, seller, isAsked) => {
  await open({[ORDER]: order('processing', [], seller)});
  expect(screen.queryAllByTestId('Order/ReviewSeller')).toHaveLength(isAsked ? 1 : 0);
});

test("after a seller's review the order is read again, also if a web page opened it by its number", async () => {
  const seller = {seller_id: 12, status_code: 'completed', order_increment_id: '2700007'};
  const byNumber = 'GET oms/orders/2700007';
  const gateway = await open(
    {[byNumber]: order('completed', [], seller), 'POST review/seller_reviews': {}},
    '2700007',
  );
  await press('Order/ReviewSeller');
  await press('Review/Star/5');
  gateway.answer(byNumber, order('completed', [], {...seller, has_seller_review: true}));
  await sendReview();
  expect(screen.queryByTestId('Order/ReviewSeller')).toBeNull();
});

test('each parcel of an invoice has its own state', async () => {
  const invoice = {
    id: 5,
    online_sale_id: '7-1',
    awb_number: 'AWB1,AWB2,AWB3',
    awb_status: 'Livrat,In tranzit',
  };
  await open({[ORDER]: order('processing'), [INVOICES]: {invoices: [invoice]}});
  await press('Order/Invoice/5');
  const texts = screen.getAllByText(/^(AWB\d|Livrat|In tranzit)$/).map(({props}) => props.children);
  expect(texts).toEqual(['AWB1', 'Livrat', 'AWB2', 'In tranzit', 'AWB3']);
});

test("a seller's sum holds no other seller's transport", async () => {
  const bought = order('processing');
  const transport = (seller: number) => ({seller, name: `Transport ${seller}`, shipping_amount: 10 + seller});
  Object.assign(bought.order.additional_data, {split_shipping: [transport(12), transport(1)]});
  await open({[ORDER]: bought});
  const sum = within(screen.getByTestId('Order/Seller/1'));
  expect(sum.getAllByText(/^Transport/).map(({props}) => props.children)).toEqual(['Transport 1']);
});

describe('the same order again', () => {
  const reorder = () =>
    act(async () => {
      fireEvent.press(screen.getByTestId('Order/Reorder'));
      fireEvent.press(screen.getByTestId('Order/Reorder'));
      await jest.advanceTimersByTimeAsync(3000);
    });

  const REFUSED = 'Cosul contine un card cadou';
  test.each<[string, status: number | undefined, after: object, opened: number, said: unknown]>([
    ['the products are in the cart', undefined, cartWith(3), 1, undefined],
    ['they are not', undefined, cartWith(1), 0, expect.stringContaining('nu a fost inregistrata')],
    ['something else is', undefined, cartWith(1, 'B'), 0, expect.stringContaining('Este posibil')],
    ['they are, and a repetition was refused', 400, cartWith(3), 1, undefined],
    ['a refusal beside something else', 400, cartWith(1, 'B'), 0, REFUSED],
  ])('the cart tells what became of it: %s', async (_case, status, after, opened, said) => {
    const gateway = await open({[ORDER]: order('registered', ['A']), [CART]: cartWith(1)});
    // Another device has changed the cart since it was read.
    await act(readCart);
    gateway.answer(CART, cartWith(2));
    const answer = gateway.hold(REORDER);
    jest.useFakeTimers();
    await reorder();
    gateway.answer(CART, after);
    await act(async () => {
      void answer.fail(status, {message: REFUSED});
      await jest.advanceTimersByTimeAsync(3000);
    });
    expect(openCart).toHaveBeenCalledTimes(opened);
    expect(screen.queryByTestId('GeneralMessage')?.props.children).toEqual(said);
    expect(gateway.names().filter(name => name === REORDER)).toHaveLength(1);
  });

  test('a further order on the same screen can be placed again too', async () => {
    const other = order('registered');
    Object.assign(other.order, {id: 8, increment_id: '2700008'});
    const script = {[ORDER]: order('registered'), 'GET oms/orders/8': other, [CART]: cartWith(1)};
    await open({...script, [REORDER]: cartWith(2)});
    const show = (orderId: number) =>
      act(async () => {
        navigationRef.dispatch(CommonActions.setParams({orderId}));
        await untilIdle();
      });
    await show(8);
    await show(7);
    await press('Order/Reorder');
    expect(screen.getByTestId('Order/Reorder')).toBeDisabled();
    await show(8);
    expect(screen.getByTestId('Order/Reorder')).toBeEnabled();
  });

  test('after a refusal its reason is shown, and the order is read again', async () => {
    const gateway = await open({[ORDER]: order('registered'), [CART]: cartWith(1)});
    gateway.fail(REORDER, 400, {message: 'Cosul contine un card cadou'});
    gateway.answer(ORDER, order('canceled', ['NEW']));
    jest.useFakeTimers();
    await reorder();
    expect(screen.getByTestId('GeneralMessage')).toHaveTextContent('Cosul contine un card cadou');
    expect(screen.getByText('Produs NEW')).toBeTruthy();
    expect(openCart).not.toHaveBeenCalled();
  });
});
