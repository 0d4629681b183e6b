import * as messages from '@/components/GeneralMessage/GeneralMessageProvider';
import type {Cart} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import {appStorage, secureStorage} from '@/platform/storage';
import {setConsultantModeCustomer} from '@/state/addresses/actions';
import {updateCartSuccess} from '@/state/cart/actions';
import {LONGEST_WAIT} from '@/state/cart/changeCart';
import {createAppStore} from '@/state/store';
import {scriptGateway} from '@/testing/scriptedGateway';

import {setBillingAddressApi, setShippingAddressApi} from './checkoutPosts';
import {updateCartPaymentMethod} from './payment/paymentMethods';

type Gateway = ReturnType<typeof scriptGateway>;

const address = ['POST checkout/cart/address', () => setShippingAddressApi({street: 'Str. Mare 1'})] as const;
const payment = [
  'POST checkout/cart/paymentMethod',
  () => updateCartPaymentMethod({payment_code: 'payu_wire'}),
] as const;
const page = (gateway: Gateway, request: string) => gateway.answer(request, '<html></html>');
const badGateway = (gateway: Gateway, request: string) => gateway.fail(request, 502, '<html></html>');
const late = (gateway: Gateway, request: string) => void gateway.hold(request);
const refusal = (gateway: Gateway, request: string) => gateway.fail(request, 400, {message: 'Nu se poate'});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['an address', 'an HTML page', address, page, /^Ne pare rau/],
  ['an address', 'a bad gateway', address, badGateway, /^Ne pare rau/],
  ['an address', 'no answer in time', address, late, /^Magazinul raspunde greu/],
  ['an address', 'a refusal', address, refusal, /^Nu se poate$/],
  ['a payment method', 'an HTML page', payment, page, /^Ne pare rau/],
  ['a payment method', 'a bad gateway', payment, badGateway, /^Ne pare rau/],
  ['a payment method', 'no answer in time', payment, late, /^Magazinul raspunde greu/],
  ['a payment method', 'a refusal', payment, refusal, /^Nu se poate$/],
])('%s that gets %s is reported once', async (_, __, [request, post], fail, text) => {
  await secureStorage.removeItem('userToken');
  appStorage.set('cartToken', 'C1');
  const gateway = scriptGateway();
  createAppStore().dispatch(updateCartSuccess({cart: {token: 'C1', total: 1, sub_total: 1} as Cart}));
  const shown = jest.spyOn(messages, 'addMessage').mockImplementation();
  fail(gateway, request);
  jest.useFakeTimers({doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick']});
  const posted = post();
  await jest.advanceTimersByTimeAsync(LONGEST_WAIT + 10);
  expect(await posted).toBeFalsy();
  expect(shown.mock.calls).toEqual([[expect.stringMatching(text)]]);
});

const typed: CustomerAddress = {street: 'Str. Mare 1', email: 'gresit@example.ro'};
const client = {isGuest: true, phone: '0722', email: '', customerId: null, addresses: []};

test.each<[string, CustomerAddress, typeof client | null, string | undefined]>([
  ['that was typed before the e-mail was corrected has the cart’s', typed, null, 'ana@example.ro'],
  ['of a consultant’s client keeps its own', typed, client, typed.email],
  ['that is saved in the account keeps its own', {...typed, id: 5}, null, typed.email],
  ['of a store has none', {store_location_id: 101}, null, undefined],
])('an address %s', async (_, address, consultantsClient, email) => {
  const {requests} = scriptGateway();
  const store = createAppStore();
  store.dispatch(updateCartSuccess({cart: {token: 'C1', email: 'ana@example.ro'} as Cart}));
  store.dispatch(setConsultantModeCustomer(consultantsClient));
  jest.spyOn(messages, 'addMessage').mockImplementation();
  await setShippingAddressApi(address);
  await setBillingAddressApi(address);
  const sent = requests.filter(({name}) => name === 'POST checkout/cart/address');
  expect(sent.map(({body}) => (body as CustomerAddress).email)).toEqual([email, email]);
});
