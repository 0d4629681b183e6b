import {act, screen} from '@testing-library/react-native';

import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press, typeInto} from '@/testing/userActions';

import {Vouchers} from './Vouchers';

const COUPONS = 'GET customer-management/coupons';
const ADD = 'POST price-and-promo/gift-card';

const voucher = (code: string, more: object = {}) => ({
  code,
  title: `Voucher ${code}`,
  expiration_date: '2027-03-07 23:59:00',
  discount_type: 4,
  discount_value: 50,
  status: 'active',
  ...more,
});

async function open(coupons: object[]) {
  const gateway = scriptGateway({[COUPONS]: {coupons}});
  renderScreen(Vouchers);
  await act(untilIdle);
  return gateway;
}

async function add(code: string) {
  await typeInto('Vouchers/Code', code);
  await press('Vouchers/AddGiftCard');
}

afterEach(() => jest.restoreAllMocks());

test('each voucher shows what it is worth, in the tab of its state', async () => {
  await open([
    voucher('A1', {discount_type: 5, discount_value: 10}),
    voucher('B2', {discount_type: 7, discount_value: '12.50', expiration_date: '2027-03-07 23:59:00 -0300'}),
    voucher('C3', {discount_type: 9, status: undefined}),
  ]);
  expect(screen.getByText('10%')).toBeOnTheScreen();
  expect(screen.getByText('12.50 Lei')).toBeOnTheScreen();
  expect(screen.getAllByText('07.03.2027')).toHaveLength(2);
  expect(screen.queryByText('C3')).toBeNull();
  await press(screen.getByText('Inactive'));
  expect(screen.getByText('C3')).toBeOnTheScreen();
  expect(screen.queryByText('Valoare')).toBeNull();
  expect(screen.queryByTestId('Vouchers/Code')).toBeNull();
});

test('a refused code stays for a correction, a good one shows its card', async () => {
  const gateway = await open([]);
  await press('Vouchers/AddGiftCard');
  expect(gateway.names()).toEqual([COUPONS]);
  gateway.fail(ADD, 400, {message: 'Cod greșit'});
  await add('CARD7');
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent('Cod greșit');
  expect(screen.getByTestId('Vouchers/Code').props.value).toBe('CARD7');
  gateway.answer(ADD, {});
  gateway.answer(COUPONS, {coupons: [voucher('CARD8')]});
  await add(' CARD8 ');
  expect(gateway.requests.findLast(({name}) => name === ADD)?.body).toEqual({code: ' CARD8 '});
  expect(screen.getByText('CARD8')).toBeOnTheScreen();
  expect(screen.getByTestId('Vouchers/Code').props.value).toBe('');
});

test('a card that was added before its answer got lost is no failure', async () => {
  const gateway = await open([]);
  gateway.fail(ADD, 400, {message: 'Deja adăugat'});
  gateway.answer(COUPONS, {coupons: [voucher('CARD9')]});
  await add('card9');
  expect(screen.getByText('CARD9')).toBeOnTheScreen();
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent('');
});
