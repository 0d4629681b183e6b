import * as messages from '@/components/GeneralMessage/GeneralMessageProvider';
import type {Cart} from '@/models/cart';
import {appStorage, secureStorage} from '@/platform/storage';
import {updateCartSuccess} from '@/state/cart/actions';
import {LONGEST_WAIT} from '@/state/cart/changeCart';
import {createAppStore} from '@/state/store';
import {scriptGateway} from '@/testing/scriptedGateway';

import {setShippingAddressApi} from './checkoutPosts';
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
