/*
 * Tests the screen that repeats a card payment, from the opened link to the screen shown at the
 * end. The payment form is replaced by a text that prints its session, and its onEnd is kept so
 * that a test can end the payment with any outcome. open renders the tabs, navigates to the link
 * and waits for the gateway; the tests then check the visible screen, the message, the requests
 * and the kept order.
 */
import {act, screen} from '@testing-library/react-native';

import {keepOrder, keptOrder} from '@/features/checkout/placeOrder/keptOrder';
import {navigationRef} from '@/navigation/navigate';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {Text} from '@/theme/Text';

import {AdyenRetryPaymentScreen} from './AdyenRetryPaymentScreen';

/**
 * Holds the onEnd of the form's latest render. The name has to start with "mock" for the hoisted
 * factory to use it.
 */
let mockEnd: (outcome: string) => void;
jest.mock('@/features/payment/SessionCardPayment', () => ({
  SessionCardPayment: ({session, onEnd}: {session: object; onEnd: typeof mockEnd}) => {
    const {Text: Shown} = jest.requireActual('react-native');
    mockEnd = onEnd;
    return <Shown testID="Session">{JSON.stringify(session)}</Shown>;
  },
}));

const Tab = () => <Text testID="Tabs" />;
const REQUEST = 'GET oms/orders/payAgain/a1';
/**
 * The answer for an order that can still be paid. The session is read from the query of
 * redirect_url.
 */
const payable = (redirect_url: string) => ({
  is_valid: true,
  payment: {additional_data: {payment_form_data: {redirect_url}}},
});

/** Opens the screen above the tabs, as a link does. */
async function open(paymentPath: string, flags = {useAdyen: true}) {
  renderScreen(Tab, {
    flags,
    otherScreens: {AdyenRetryPaymentScreen, WebViewScreen: () => <Text testID="Web" />},
  });
  // Navigates after the first render, so the tabs lie beneath the screen and it has something to
  // return to.
  act(() => navigationRef.navigate('AdyenRetryPaymentScreen', {paymentPath}));
  await act(untilIdle);
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['succeeded', 'Plata a fost efectuata cu succes.'],
  ['processing', 'Plata este in curs de procesare.'],
  ['refused', 'Plata a fost refuzata. Te rugam sa reincerci.'],
  [
    'unknown',
    'Nu stim inca daca plata a fost efectuata. Verifica emailul sau comanda din contul tau inainte de a reincerca.',
  ],
  ['cancelled', ''],
])('the link’s order is paid in a session, which ends as %s', async (outcome, message) => {
  // A guest's order kept as unpaid. Only "succeeded" may remove it; after the other outcomes it
  // must still be there.
  keepOrder({customerId: null, order: {} as never, isForClient: false, isUnpaid: true, sentAt: 0});
  // The session data must arrive unchanged: "Ab%2B=1" keeps its escape and its own equals sign.
  // The foo parameter is ignored, and "#end" is not part of the id.
  scriptGateway({[REQUEST]: payable('https://pay.example/x?sessionData=Ab%2B=1&foo=2&id=CS1#end')});
  // The order key is "a1", the last part of the path. Neither the "5" before it nor the slash
  // inside the query may be mistaken for it.
  await open('/plateste-comanda/5/a1?utm=x/y');
  expect(screen.getByTestId('Session')).toHaveTextContent('{"id":"CS1","sessionData":"Ab%2B=1"}');
  act(() => mockEnd(outcome));
  expect(screen.getByTestId('Tabs')).toBeVisible();
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent(message);
  expect(keptOrder() === undefined).toBe(outcome === 'succeeded');
});

test('a link to another screen closes the form, whose end doesn’t lead away from there', async () => {
  scriptGateway({[REQUEST]: payable('https://pay.example/x?sessionData=A&id=CS1')});
  await open('/plateste-comanda/a1');
  // The form ends in the same act as the navigation, when another screen has already been opened
  // above this one. Leaving then would close that screen.
  act(() => {
    navigationRef.navigate('WebViewScreen');
    mockEnd('cancelled');
  });
  expect(screen.getByTestId('Web')).toBeVisible();
  // Hidden elements are included, to tell a form that was removed from one merely covered by the
  // other screen.
  expect(screen.queryByTestId('Session', {includeHiddenElements: true})).toBeNull();
  act(() => navigationRef.goBack());
  expect(screen.getByTestId('Session')).toBeVisible();
});

// Two ways to be unpayable: the shop says so, or its address has an id but no sessionData.
test.each([[{is_valid: false}], [payable('https://pay.example/?id=CS1')]])(
  'an order that can’t be paid any more is not searched for ever: %j',
  async answer => {
    scriptGateway({[REQUEST]: answer});
    await open('/plateste-comanda/a1');
    expect(screen.getByText('Comanda nu a fost gasita sau a expirat.')).toBeVisible();
    expect(screen.queryByTestId('loader')).toBeNull();
  },
);

test('after a failure the loader ends, and one can try again', async () => {
  // Without a scripted answer the request fails. The single name at the end shows that it is not
  // repeated until the shopper asks.
  const gateway = scriptGateway();
  await open('/plateste-comanda/a1');
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent(
    'Ceva nu a functionat. Te rugam sa reincerci',
  );
  expect(screen.queryByTestId('loader')).toBeNull();
  expect(screen.getByTestId('LoadFailure/Retry')).toBeVisible();
  expect(gateway.names()).toEqual([REQUEST]);
});

// In both cases the screen is left before an order is requested.
test.each([
  ['a link without an order leads to the tabs', '/plateste-comanda/', {useAdyen: true}, 'Tabs'],
  ['without the app’s own form the shop’s page opens', '/plateste-comanda/a1', {useAdyen: false}, 'Web'],
])('%s', async (_, path, flags, shown) => {
  const gateway = scriptGateway();
  await open(path, flags);
  expect(screen.getByTestId(shown)).toBeVisible();
  expect(gateway.names()).toEqual([]);
});
