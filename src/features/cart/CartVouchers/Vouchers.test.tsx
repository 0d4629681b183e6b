import {act, fireEvent, screen} from '@testing-library/react-native';
import {useSelector} from 'react-redux';

import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import {VouchersService} from '@/gateway/services/VouchersService';
import {appStorage} from '@/platform/storage';
import {updateCartSuccess} from '@/state/cart/actions';
import {getCartInfoState} from '@/state/selectors';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {Vouchers} from './Vouchers';

jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

const COUPON = 'checkout/cart/coupon';
const CART = 'GET checkout/cart?collect_totals=1';

const voucher = (code: string, more: object = {}) => ({
  code,
  title: `Cupon ${code}`,
  expiration_date: '2027-03-07 23:59:00',
  discount_type: 4,
  discount_value: 10,
  ...more,
});
const cartWith = (vouchers: object) => ({token: 'C1', cart_items: {}, ...vouchers}) as never;

const CartVouchers = () => {
  const {cart} = useSelector(getCartInfoState);
  return cart && <Vouchers cartInfo={cart} />;
};

function openCart(vouchers: object) {
  appStorage.set('cartToken', 'C1');
  publishServices({vouchersService: new VouchersService()} as ServiceRegistry);
  const gateway = scriptGateway();
  const store = createAppStore();
  renderScreen(CartVouchers, {store});
  // Normalised like a response.
  gateway.answer(CART, {cart: cartWith(vouchers)});
  act(() => void store.dispatch(updateCartSuccess({cart: cartWith(vouchers)})));
  return gateway;
}

const changes = (gateway: ReturnType<typeof scriptGateway>) =>
  gateway.requests
    .filter(({name}) => name.endsWith(COUPON))
    .map(({name, body}) => [name.split(' ')[0], body]);

afterEach(() => jest.restoreAllMocks());

test('vouchers for everybody, the own ones and those of the website are told apart', async () => {
  openCart({
    available_coupons: [
      voucher('GEN', {is_generic: 1}),
      voucher('OWN', {discount_type: 7, discount_value: 150}),
      voucher('WEB', {platform: 'web', expiration_date: '2027-03-07 23:59:00 -0300'}),
    ],
  });
  screen.getByText('Adauga extra cupoane (1)');
  expect(screen.queryByTestId('Vouchers/Applied')).toBeNull();
  await press(screen.getByText('Adauga cupoane / carduri cadou (2)'));
  screen.getByText('Sold disponibil: 150');
  expect(screen.getAllByText('Expira la 07.03.2027')).toHaveLength(3);
  screen.getByText(/^Disponibil doar pe websiteul/);
  expect(screen.getAllByTestId('Voucher/Add').map(({props}) => props.accessibilityLabel)).toEqual([
    'Aplica Cupon GEN',
    'Aplica Cupon OWN',
  ]);
});

test('a typed code is sent as it is; refused, it leaves a message, applied, it stands in the list', async () => {
  const gateway = openCart({});
  gateway.fail(`POST ${COUPON}`, 400, {message: 'Format voucher invalid'});
  const send = async (code: string) => {
    await press(screen.getByTestId('Vouchers/Add'));
    fireEvent.changeText(screen.getByTestId('Vouchers/Code'), code.slice(0, 2));
    expect(screen.queryByTestId('Vouchers/AddCode')).toBeNull();
    fireEvent.changeText(screen.getByTestId('Vouchers/Code'), code);
    await press(screen.getByTestId('Vouchers/AddCode'));
  };
  await send('aB 1');
  const expectMessage = (text: string) =>
    expect(screen.getByTestId('GeneralMessage').children).toEqual([text]);
  expectMessage('Cod invalid');
  gateway.fail(`POST ${COUPON}`);
  await send('aB 1');
  expectMessage('Cuponul nu a putut fi adaugat');

  gateway.answer(`POST ${COUPON}`, {});
  gateway.answer(CART, {cart: cartWith({coupons: 'abc10,X5'})});
  await send('abc10');
  expect(changes(gateway)).toEqual([
    ['POST', {coupon: 'aB 1'}],
    ['POST', {coupon: 'aB 1'}],
    ['POST', {coupon: 'abc10'}],
  ]);
  screen.getByText('Cupoane / carduri cadou aplicate (2)');
});

test('a code is removed in the spelling of the cart, not in the shown capitals', async () => {
  const gateway = openCart({coupons: 'abc10'});
  gateway.answer(`DELETE ${COUPON}`, {});
  gateway.answer(CART, {cart: cartWith({coupons: ''})});
  await press(screen.getByTestId('Vouchers/Applied'));
  screen.getByText('ABC10');
  await press(screen.getByTestId('Voucher/Remove'));
  expect(changes(gateway)).toEqual([['DELETE', {coupon: 'abc10'}]]);
  expect(screen.queryByTestId('Vouchers/Applied')).toBeNull();
});
