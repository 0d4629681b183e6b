import {act, fireEvent, screen} from '@testing-library/react-native';

import {buildSettings} from '@/config/buildSettings';
import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import {navigationRef} from '@/navigation/navigate';
import {crashReporter} from '@/platform/crashReporter';
import {setAdyenResultData} from '@/state/cart/actions';
import {postLoginSuccess} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {CartConfirmationScreen} from './CartConfirmationScreen';

const orderPaidBy = (payment_code: string, more: object = {}) => ({
  increment_id: '7001',
  email: 'ana@example.ro',
  total: 99.5,
  items: [{sku: 'A', quantity: 2}],
  payment_method: {payment_code, payment_title: 'Plata mea', ...more},
});

const logEvent = jest.fn();
beforeEach(() => {
  logEvent.mockClear();
  publishServices({analyticsService: {logEvent}} as unknown as ServiceRegistry);
});
afterEach(() => jest.restoreAllMocks());

const open = (params: object, store = createAppStore()) =>
  renderScreen(CartConfirmationScreen, {
    params,
    store,
    otherScreens: {UnfinishedPaymentScreen: () => null},
  });

const THANKS = 'Multumim! Comanda ta a fost preluata!';
const UNPAID = 'Comanda a fost plasata cu succes, insa plata cu cardul nu a fost finalizata.';

test.each([
  ['adyen_cc', 'Authorised', THANKS],
  ['adyen_cc', 'Received', THANKS],
  ['adyen_cc', null, THANKS],
  ['adyen_cc', 'Refused', UNPAID],
  ['adyen_cc', 'Cancelled', UNPAID],
  ['cash_on_delivery', 'Refused', THANKS],
])('an order paid by %s whose card ended with %s', (code, adyenResultCode, title) => {
  const store = open({order: orderPaidBy(code), adyenResultCode});
  expect(screen.getByText(title)).toBeVisible();
  expect(screen.getByTestId('Order/Number')).toHaveTextContent('Numarul comenzii este: 7001');
  expect(screen.getByTestId('Confirmation/Home')).toBeVisible();
  expect(store.getState().generalInfo.orderId).toBe('7001');
});

test('without an order it tells of the one that was last paid by card, and reports nothing', () => {
  const store = createAppStore();
  store.dispatch(setAdyenResultData({order: orderPaidBy('adyen_cc')} as never));
  open({adyenResultCode: 'Refused'}, store);
  expect(screen.getByText(UNPAID)).toBeVisible();
  expect(screen.getByTestId('Order/Number')).toHaveTextContent(/7001/);
  expect(logEvent).not.toHaveBeenCalled();
  expect(store.getState().generalInfo.orderId).toBeNull();
});

test('a bank transfer shows where to, and a consultant’s client gets a code', () => {
  const data = [{bank_name: 'Banca', bank_account: 'RO49', reference: 'Comanda 7001'}];
  open({
    order: orderPaidBy('payu_wire', {form_data: {payment_result: {data}}}),
    storeConsultantMode: true,
  });
  expect(screen.getByText('RO49')).toBeVisible();
  expect(screen.getByText('99,50 lei')).toBeVisible();
  expect(screen.getByLabelText('Cod QR: 7001-1')).toBeVisible();
});

describe('a payment page', () => {
  const END = `${buildSettings.BASE_URL}/checkout/comanda-finalizata`;
  const form_data = {form_submit_url: 'https://pay.example', form_inputs: {}};
  const say = (message: string, page: string) =>
    act(() => screen.getByTestId('PaymentPage/Web').props.onMessage(message, page));
  const at = (href: string) => JSON.stringify({href});

  test('ends only with the shop’s own word, and a success counts after a failure to read one', () => {
    const report = jest.spyOn(crashReporter, 'captureException').mockImplementation();
    open({order: orderPaidBy('payu_cc'), form_data});
    say(at(END), 'https://bank.example/3ds');
    say(at(`https://bank.example/?back=${END}`), buildSettings.BASE_URL);
    say('from a bank', 'https://bank.example');
    expect(report).not.toHaveBeenCalled();
    say('not JSON', buildSettings.BASE_URL);
    expect(report).toHaveBeenCalledTimes(1);
    expect(screen.queryByText(THANKS)).toBeNull();

    say(at(`${END}?order=err=1`), END);
    expect(screen.getByText(THANKS)).toBeVisible();
  });

  test('that says the payment has failed leaves the number, and no thanks', () => {
    open({order: orderPaidBy('payu_cc'), form_data});
    say(at(`${END}?err=1`), END);
    expect(screen.getByText('Plata esuata')).toBeVisible();
    expect(screen.getByTestId('Order/Number')).toHaveTextContent(/7001/);
    expect(screen.queryByText(THANKS)).toBeNull();
  });

  test('leads back through its own pages, and from the first one away', async () => {
    open({order: orderPaidBy('payu_cc'), form_data});
    const {onNavigate, onLoadEnd} = screen.getByTestId('PaymentPage/Web').props;
    const visit = (url: string) =>
      act(() => {
        onNavigate({url, canGoBack: url !== 'about:blank'});
        onLoadEnd();
      });
    ['about:blank', 'https://pay.example/1', 'https://pay.example/2'].forEach(visit);
    fireEvent.press(screen.getByTestId('Header/Back'));
    expect(screen.getByTestId('PaymentPage')).toBeVisible();
    fireEvent.press(screen.getByTestId('Header/Back'));
    await act(untilIdle);
    expect(screen.queryByTestId('PaymentPage')).toBeNull();
    expect(navigationRef.getCurrentRoute()?.params).toEqual({isUnclear: false});
  });

  test('that reports the payment while it is being left is believed', async () => {
    const asked = scriptGateway().hold('GET oms/orders?page_no=1');
    const store = createAppStore();
    store.dispatch(postLoginSuccess({customer: {id: 7} as never}));
    open({order: orderPaidBy('payu_cc'), form_data}, store);
    fireEvent.press(screen.getByTestId('Header/Back'));
    say(at(END), END);
    await act(() => asked.answer({orders: [{id: 5, increment_id: '7001', status_code: 'pending_payment'}]}));
    expect(screen.getByText(THANKS)).toBeVisible();
  });

  test('that reports the payment after it was left takes the place of the unfinished one', async () => {
    open({order: orderPaidBy('payu_cc'), form_data});
    const {onMessage} = screen.getByTestId('PaymentPage/Web').props;
    fireEvent.press(screen.getByTestId('Header/Back'));
    await act(untilIdle);
    expect(navigationRef.getCurrentRoute()?.name).toBe('UnfinishedPaymentScreen');
    act(() => onMessage(at(END), END));
    expect(screen.getByText(THANKS)).toBeVisible();
  });
});
