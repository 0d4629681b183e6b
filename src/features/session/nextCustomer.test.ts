/*
 * Tests what happens when requests of one customer overlap with a sign-in. A scripted gateway
 * holds a chosen request open, so that each test can sign someone in, or try to, before the answer
 * arrives. The first group checks the stored customer afterwards, the second the order in which
 * requests are sent.
 */
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {storeCustomerToken} from '@/gateway/storedTokens';
import type {Customer} from '@/models/customer';
import {appStorage} from '@/platform/storage';
import {changeCart} from '@/state/cart/changeCart';
import {logOutUserStart, postLoginSuccess} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {changeCustomer} from './changeCustomer';
import {requestSignIn, verifyCode} from './signIn';

const ana = {id: 7, first_name: 'Ana'} as Customer;
const dan = {id: 8, first_name: 'Dan'} as Customer;

// Each row has a title, the request to send, its name at the gateway and the status of its late
// answer. The second row changes customer 7 after customer 8 has signed in, so 'Pop' must not
// reach Dan's record.
test.each([
  [
    'an ended session',
    () => orvikAxiosInstance.get('oms/orders').catch(() => undefined),
    'GET oms/orders',
    401,
  ],
  [
    'a changed profile',
    () =>
      orvikAxiosInstance.put('customer-management/profile').then(() => changeCustomer(7, {last_name: 'Pop'})),
    'PUT customer-management/profile',
    200,
  ],
])(
  'the late answer about %s does not concern the customer who signed in since',
  async (_, ask, name, status) => {
    const store = createAppStore();
    const gateway = scriptGateway();
    await storeCustomerToken('T7');
    store.dispatch(postLoginSuccess({customer: ana}));
    // The hold is set before the request is sent, so its answer waits until Dan has signed in.
    const late = gateway.hold(name);
    const asked = ask();
    await untilIdle();

    store.dispatch(logOutUserStart());
    await untilIdle();
    await storeCustomerToken('T8');
    store.dispatch(postLoginSuccess({customer: dan}));
    await (status === 200 ? late.answer({}) : late.fail(status));
    await asked;
    expect(store.getState().authInfo.customer_data).toEqual({customer: dan});
  },
);

test.each([
  ['a password', () => requestSignIn({email: 'ana@example.com', password: 'x'})],
  ['an SMS code', () => verifyCode({requestId: 1, telephone: '0722'}, '123456')],
])(
  'signing in with %s waits until the guest’s last change is in the cart that it merges',
  async (_, signIn) => {
    appStorage.set('cartToken', 'C1');
    const gateway = scriptGateway();
    createAppStore();
    const added = gateway.hold('POST checkout/cart/item');
    // Matches the paths of both sign-ins: the password goes to one with `login`, the code to one
    // with `sms-code`.
    const isSignIn = (name: string) => /login|sms-code/.test(name);
    void changeCart(
      () => orvikAxiosInstance.post('checkout/cart/item', {sku: 'A1'}),
      () => undefined,
    ).catch(() => undefined);
    // Not awaited, since it can't finish while the cart request is held. Its outcome is ignored
    // because only the sent requests count here.
    void signIn().catch(() => undefined);
    await untilIdle();
    expect(gateway.names().filter(isSignIn)).toEqual([]);
    await added.answer({cart: {token: 'C1', total: 10}});
    // Exactly one sign-in request, and only after the cart's answer.
    expect(gateway.names().filter(isSignIn)).toHaveLength(1);
  },
);
