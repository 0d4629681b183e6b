/*
 * Tests a customer's session against a real store and a scripted gateway: restoring it, signing
 * in, signing out, and keeping late responses from bringing the customer back. A test dispatches
 * actions, lets sagas and storage settle with `untilIdle`, and compares what `customerData`
 * gathers from the store and the cart token. The storages outlive a single test, so each one
 * begins with the token T1 and without a cart token.
 */
import {failureMessage} from '@/gateway/failureMessage';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {appStorage, deviceStorage, secureStorage} from '@/platform/storage';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {getAddressesStart} from '../addresses/actions';
import {updateCartStart, updateCartSuccess} from '../cart/actions';
import {storeCartToken} from '../cart/cartToken';
import {createAppStore} from '../store';
import {
  handleLoggedData,
  initSession,
  logOutUserStart,
  setUserInformation,
  updateUserInformation,
} from './actions';

const customer = {id: 1, email: 'ana@example.ro', first_name: 'Ana', last_name: 'Pop'};
const cart = {token: 'C1', total: 10};
/**
 * The keys are the names under which the gateway records requests: the method, then the path
 * without a leading slash but with its query.
 */
const signedIn = {
  'GET customer-management/customer': {customer},
  'GET customer-management/address': {addresses: [{id: 7}]},
  'GET checkout/wishlist': {products: [], metadata: {total_items: 1, total_pages: 1}},
  'GET checkout/wishlist/all': {skus: ['A1']},
  'GET checkout/cart?collect_totals=1': {cart},
};

const customerData = (store: ReturnType<typeof createAppStore>) => {
  const {authInfo, accountInfo, cartInfo, wishlistInfo} = store.getState();
  return {
    customer: authInfo.customer_data,
    addresses: accountInfo.addresses,
    cart: cartInfo.cart,
    favourites: wishlistInfo.wishlistInfo,
    favouriteSkus: wishlistInfo.wishlistIDs,
    cartToken: appStorage.getString('cartToken'),
  };
};
/**
 * Missing addresses and a missing cart token are undefined, the other values null. `toEqual` tells
 * the two apart, so a slice that resets to the other one fails the comparison.
 */
const noCustomerData = {
  customer: null,
  addresses: undefined,
  cart: null,
  favourites: null,
  favouriteSkus: null,
  cartToken: undefined,
};

beforeEach(async () => {
  await secureStorage.setItem('userToken', 'T1');
  appStorage.remove('cartToken');
});

afterEach(() => jest.restoreAllMocks());

/**
 * Jest moves `jest.mock` above the imports and lets its factory use only outer variables whose
 * names begin with `mock`. Both are read inside functions, so they have their values by the time
 * the app calls them.
 */
const mockNavigate = jest.fn();
let mockRoutes: {name: string}[] = [{name: 'Tab'}];
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  createNavigationContainerRef: () => ({
    isReady: () => true,
    // The last route is the one on top: with Tab and CartDeliveryScreen the index is 1.
    getRootState: () => ({index: mockRoutes.length - 1, routes: mockRoutes}),
    dispatch: (action: object) => mockNavigate(action),
  }),
}));

test('a customer whom an older version signed in stays so, with the token in the secure storage', async () => {
  const gateway = scriptGateway(signedIn);
  // Recreates what the older version left behind: nothing in the secure storage, and the token
  // inside the JSON of `userInfo`.
  await secureStorage.removeItem('userToken');
  await deviceStorage.setItem('userInfo', '{"token":"T0"}');
  const store = createAppStore();
  store.dispatch(initSession());
  await untilIdle();
  expect(customerData(store)).toMatchObject({customer: {customer}});
  expect(gateway.requests.map(({headers}) => headers.get('X-Customer-Token'))).toContain('T0');
  // The token was moved, not copied: the old entry is gone.
  expect([await secureStorage.getItem('userToken'), await deviceStorage.getItem('userInfo')]).toEqual([
    'T0',
    null,
  ]);
});

test('a check that found no connection is repeated once the shop answers again', async () => {
  // Without a script, requests fail as they do without a connection.
  const gateway = scriptGateway();
  const store = createAppStore();
  store.dispatch(initSession());
  await untilIdle();
  expect(gateway.names()).toEqual(['GET customer-management/customer']);

  Object.entries(signedIn).forEach(([name, body]) => gateway.answer(name, body));
  // Even a 500 is an answer, so it shows that the shop can be reached, though it comes from an
  // unrelated endpoint. The check of the customer is then repeated without another dispatch.
  gateway.fail('GET cms/stores', 500);
  await orvikAxiosInstance.get('cms/stores').catch(() => undefined);
  await untilIdle();
  expect(customerData(store)).toMatchObject({customer: {customer}});
});

test('a completed sign-in loads the favourites and ends the loader', async () => {
  scriptGateway(signedIn);
  const store = createAppStore();
  store.dispatch(setUserInformation({customer}));
  store.dispatch(handleLoggedData({customer}));
  await untilIdle();
  expect(customerData(store)).toMatchObject({customer: {customer}, favouriteSkus: {skus: ['A1']}});
  expect(store.getState().generalInfo.loading).toBe(false);
});

test('sign-out leaves nothing of the customer, in the store or on the device', async () => {
  scriptGateway(signedIn);
  // An entry of the older version may still lie beside T1. If it survived the sign-out, the next
  // start could sign the customer in from it.
  await deviceStorage.setItem('userInfo', '{"token":"T0"}');
  const store = createAppStore();
  store.dispatch(initSession());
  store.dispatch(getAddressesStart());
  store.dispatch(updateCartStart());
  await untilIdle();
  expect(customerData(store)).toMatchObject({customer: {customer}, addresses: [{id: 7}], cart});

  store.dispatch(logOutUserStart());
  await untilIdle();
  expect(customerData(store)).toEqual(noCustomerData);
  expect(await secureStorage.getItem('userToken')).toBeNull();
  expect(await deviceStorage.getItem('userInfo')).toBeNull();
});

test('a sign-out removes the tokens also when another stored value can’t be removed', async () => {
  scriptGateway();
  appStorage.set('cartToken', 'C1');
  const {removeItem} = deviceStorage;
  // One removal that rejects must not keep the others from being carried out.
  deviceStorage.removeItem = () => Promise.reject(new Error('locked'));
  createAppStore().dispatch(logOutUserStart());
  await untilIdle();
  // Put back by hand, since `restoreAllMocks` only knows spies made by Jest.
  deviceStorage.removeItem = removeItem;
  expect(await secureStorage.getItem('userToken')).toBeNull();
  expect(appStorage.getString('cartToken')).toBeUndefined();
});

test('responses to requests from before a sign-out restore nothing of the customer', async () => {
  const gateway = scriptGateway();
  // Every answer is held back, so that all these requests are still open when the customer signs
  // out.
  const answers = Object.entries(signedIn).map(([name, body]) => ({request: gateway.hold(name), body}));
  const added = gateway.hold('POST checkout/cart/item');
  const refused = gateway.hold('PUT checkout/cart/item');
  const store = createAppStore();
  store.dispatch(initSession());
  store.dispatch(handleLoggedData({customer}));
  store.dispatch(getAddressesStart());
  store.dispatch(updateCartStart());
  // Code that changes the cart puts the response's cart into the store, also after an error.
  const handOver = (data: {cart: never}) => {
    storeCartToken(data.cart);
    store.dispatch(updateCartSuccess(data));
  };
  const body = {sku: 'A1', seller_id: 1};
  const changes = [
    orvikAxiosInstance.post('/checkout/cart/item', body),
    orvikAxiosInstance.put('/checkout/cart/item', body),
  ].map(change =>
    change.then(
      ({data}) => handOver(data),
      error => {
        // An error without a response carries no cart to hand over.
        if (error.response) {
          handOver(error.response.data);
        }
        return failureMessage(error);
      },
    ),
  );
  // Lets the requests go out first. Without this, the sign-out could overtake them and they would
  // not be from before it.
  await untilIdle();

  store.dispatch(logOutUserStart());
  for (const {request, body} of answers) {
    await request.answer(body);
  }
  await added.answer({cart});
  await refused.fail(400, {cart, message: 'Stoc insuficient'});
  // The refused change gives undefined instead of "Stoc insuficient": there is no message for a
  // customer who has left.
  expect(await Promise.all(changes)).toEqual([undefined, undefined]);
  expect(customerData(store)).toEqual(noCustomerData);
});

test('a changed profile replaces the customer who is signed in, and signs nobody in again', () => {
  scriptGateway(signedIn);
  const store = createAppStore();
  const changed = {customer: {...customer, telephone: '0722123456'}};
  store.dispatch(setUserInformation({customer}));
  // No wait is needed before the check, because the saga handles this action synchronously, within
  // the dispatch.
  store.dispatch(updateUserInformation(changed));
  expect(store.getState().authInfo.customer_data).toEqual(changed);

  store.dispatch(logOutUserStart());
  store.dispatch(updateUserInformation(changed));
  expect(store.getState().authInfo.customer_data).toBeNull();
});

test('a request that follows a sign-out at once waits until the old token is gone', async () => {
  const gateway = scriptGateway({'GET checkout/wishlist': {products: []}});
  // Taken before the spy is installed. Calling `secureStorage.removeItem` inside the mock would
  // call the mock again.
  const remove = secureStorage.removeItem;
  jest.spyOn(secureStorage, 'removeItem').mockImplementation(async key => {
    // Makes the removal slow enough for the request below to start while T1 is still stored.
    await new Promise(resolve => setTimeout(resolve, 5));
    await remove(key);
  });
  createAppStore().dispatch(logOutUserStart());
  await orvikAxiosInstance.get('/checkout/wishlist');
  expect(gateway.requests[0].headers.get('X-Customer-Token')).toBeUndefined();
});

test('an ended session signs out and leaves answers of the catalogue alone', async () => {
  const gateway = scriptGateway();
  const catalogue = gateway.hold('GET cms/stores');
  gateway.fail('GET checkout/wishlist', 401, {message: 'Sesiunea a expirat'});
  const store = createAppStore();
  store.dispatch(setUserInformation({customer}));
  const stores = orvikAxiosInstance.get('cms/stores');
  // The 401 has signed the customer out by the time the caller gets the error, so the store is
  // checked without waiting. Unlike a response dropped by a sign-out, this error keeps its
  // message.
  const refusal = await orvikAxiosInstance.get('/checkout/wishlist').catch(failureMessage);
  expect(refusal).toBe('Sesiunea a expirat');
  expect(store.getState().authInfo.customer_data).toBeNull();
  // This request was also open when the session ended, but the stores belong to no customer, so
  // its answer still arrives.
  await catalogue.answer({stores: []});
  expect((await stores).data).toEqual({stores: []});
});

test.each([
  ['401 to a sign-in', 'POST /v2/customer-management/customer/login', true],
  ['401 to the code that completes one', 'PUT /customer-management/sms-code/7/validate', true],
  ['401 to anything else', 'GET /checkout/wishlist', false],
])('%s leaves quick sign-in switched on: %s %s', async (_case, request, isKept) => {
  // Nobody is signed in here, as is usual when a sign-in is attempted.
  await secureStorage.removeItem('userToken');
  appStorage.set('biometricLogin', 'hasActiveBiometricLogin');
  const [method, url] = request.split(' ');
  // The gateway's names have no leading slash: "GET /checkout/wishlist" becomes "GET
  // checkout/wishlist".
  scriptGateway().fail(request.replace(' /', ' '), 401);
  await orvikAxiosInstance.request({method, url}).catch(() => undefined);
  // A refused sign-in or code says nothing about a session that has ended, so the setting stays.
  // Any other 401 clears it.
  expect(Boolean(appStorage.getString('biometricLogin'))).toBe(isKept);
});

test.each([
  ['the cart opens in place of an open checkout step', ['Tab', 'CartDeliveryScreen'], true],
  ['also when something lies over the step', ['Tab', 'CartSummaryScreen', 'TermsAndConditions'], true],
  ['a new password has a way on of its own', ['Tab', 'CartAuthScreen', 'RecoverPasswordScreen'], false],
  ['other screens stay', ['Tab', 'CompareScreen'], false],
])('after a sign-out %s', async (_case, routes, opensCart) => {
  scriptGateway();
  mockNavigate.mockClear();
  // Set before the sign-out, which reads the routes when it decides whether to navigate.
  mockRoutes = routes.map(name => ({name}));
  createAppStore().dispatch(logOutUserStart());
  await untilIdle();
  // The checkout step needn't be on top: under TermsAndConditions it still opens the cart.
  // RecoverPasswordScreen above CartAuthScreen prevents that.
  expect(mockNavigate).toHaveBeenCalledTimes(opensCart ? 1 : 0);
});
