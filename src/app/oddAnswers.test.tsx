/*
 * Draws many of the app's screens from malformed answers and expects no reported crash and no
 * endless stream of requests. Each test builds a local shop with a signed-in customer and a filled
 * cart, then puts it behind the app's axios instance, where good answers are spoiled on their way.
 * The screen is drawn inside an error boundary, and the test waits until no more requests come;
 * some screens are then made to ask for more. The request counter is shared by the adapter, the
 * waiting loop and the final check.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {AxiosError} from 'axios';
import type {ReactNode} from 'react';

import {readCodeAhead} from '@/components/Screen/lazyComponent';
import {requestCache} from '@/features/requests/requestCache';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';
import {crashReporter} from '@/platform/crashReporter';
import {updateCartStart} from '@/state/cart/actions';
import {loadStartUpData} from '@/state/general/actions';
import {getFeedsDataStart} from '@/state/home/actions';
import {getProductsListStart} from '@/state/listing/actions';
import {createAppStore, store} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';

import {buildServer} from '../../local-shop/server';
import {TestShopper} from '../../local-shop/testShopper';
import {ErrorBoundary} from './failures/ErrorBoundary';
import {screenComponent} from './navigation/screenComponents';
import {setGlobalServices} from './start/setGlobalServices';

// Jest lifts this call above the imports, so the factory has to fetch `FlatList` itself. A
// batching period of 0 draws further rows without the list's usual pause.
jest.mock('@shopify/flash-list', () => {
  const {FlatList} = jest.requireActual('react-native');
  return {FlashList: (props: object) => <FlatList {...props} updateCellsBatchingPeriod={0} />};
});

// Draws the content of an open modal in place, so that it too is drawn from the odd answers.
jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));

const reviewImages = [{reviewId: 'CST1001.2', imageUrl: 'https://cdn.example/1.jpg'}];
const reviewsSummaries = {reviews: {total: 9, value: 3}};

/** One line for each screen: its route, its parameters, and what makes it ask for more than it opens with. */
const SCREENS: [ScreenRoute, object?, (() => void)?][] = [
  [ScreenRoutes.Home],
  [ScreenRoutes.Products, {categoryKey: 'telefoane'}],
  [ScreenRoutes.ProductsCategories],
  [ScreenRoutes.ProductsSubCategories, {categoryKey: 'electrocasnice-mari'}],
  [
    ScreenRoutes.ProductFilters,
    {categoryKey: 'telefoane'},
    () => store.dispatch(getProductsListStart('telefoane', 'category', 1)),
  ],
  [ScreenRoutes.Product, {productSKU: 'MSR1001'}],
  [ScreenRoutes.SearchScreen, {}, () => fireEvent.changeText(screen.getByTestId('Search/Input'), 'telefon')],
  [ScreenRoutes.BrandsScreen],
  [ScreenRoutes.CartScreen],
  [ScreenRoutes.CartSummaryScreen, {}, () => store.dispatch(updateCartStart())],
  [ScreenRoutes.AdyenRetryPaymentScreen, {paymentPath: '/plateste-comanda/2700100'}],
  [ScreenRoutes.UnfinishedPaymentScreen],
  [ScreenRoutes.Basket],
  [ScreenRoutes.CartDeliveryScreen, {}, () => store.dispatch(updateCartStart())],
  [ScreenRoutes.CartBillingScreen, {}, () => store.dispatch(updateCartStart())],
  [ScreenRoutes.CartPaymentMethodsScreen],
  [ScreenRoutes.BillingScreen, {}, () => store.dispatch(updateCartStart())],
  [ScreenRoutes.DeliveryScreen, {}, () => store.dispatch(updateCartStart())],
  [ScreenRoutes.CheckoutStep4, {}, () => store.dispatch(updateCartStart())],
  [ScreenRoutes.CheckoutStep5, {}, () => store.dispatch(updateCartStart())],
  [ScreenRoutes.MyAccount],
  [ScreenRoutes.PayUCards],
  [ScreenRoutes.MyAddresses],
  [ScreenRoutes.TermsAndConditions],
  [ScreenRoutes.Login],
  [ScreenRoutes.Register],
  [ScreenRoutes.RecoverPassword, {received_token: 'a1'}],
  [ScreenRoutes.GeneralDataProtectionRegulation],
  [ScreenRoutes.VendorPage, {url_key: 'velmar'}],
  [ScreenRoutes.ReviewsScreen, {productSKU: 'CST1001', reviews: {items: [reviewsSummaries]}}],
  [ScreenRoutes.ReviewImageScreen, {productSKU: 'CST1001', reviewImages}],
  [ScreenRoutes.QuestionsScreen, {productSKU: 'MSR1001'}],
  [ScreenRoutes.VendorReviews, {sellerId: 12, reviewsSummaries}],
  [ScreenRoutes.MyReviews],
];

type Json = any;
/**
 * `typeof` also says "object" for null and for lists, so both are ruled out by hand.
 */
const isRecord = (value: Json) => value !== null && typeof value === 'object' && !Array.isArray(value);

/** Puts something else in the place of every list, from the innermost outwards. */
function withLists(value: Json, change: (list: Json[]) => Json): Json {
  // Inner lists are changed first, so `change` receives entries that are already spoiled.
  if (Array.isArray(value)) {
    return change(value.map(entry => withLists(entry, change)));
  }
  return isRecord(value)
    ? Object.fromEntries(Object.entries(value).map(([name, member]) => [name, withLists(member, change)]))
    : value;
}

/** The first entry of a list once for each of its members, with another value in that member's place. */
const spoiledCopies = ([first]: Json[], value: Json) =>
  isRecord(first) ? Object.keys(first).map(name => ({...first, [name]: value})) : [];

/**
 * For `[{id: 1}]` the second case yields null, `{id: null}`, `{}` and the good entry, because JSON
 * drops undefined members. In the third, lists without any object, empty ones included, become
 * `{}`. In the fourth, `['x', 'y']` becomes `{"1": "x", "2": "y"}`, as the undefined at 0 is
 * dropped.
 */
const ODD_ANSWERS: [string, (body: Json) => Json][] = [
  ['what they should', body => body],
  [
    'null, and entries without a member',
    body =>
      withLists(body, list => [
        null,
        ...spoiledCopies(list, null),
        ...spoiledCopies(list, undefined),
        ...list,
      ]),
  ],
  ['{} for inner lists', body => withLists(body, list => (list.some(isRecord) ? list : {}))],
  ['{"1": …} for lists', body => withLists(body, list => ({...[undefined, ...list]}))],
  ['nothing', () => ({})],
  ['an HTML page', () => '<html><body>Revenim</body></html>'],
];

/**
 * Ends the waiting for a screen that never stops asking, and then fails its test.
 */
const MOST_REQUESTS = 40;
let requests = 0;

/** The local shop answers the app's requests, and each good answer is spoiled on its way. */
async function openShop(spoil: (body: Json) => Json) {
  const shop = buildServer();
  const shopper = new TestShopper(shop);
  const login = {email: 'ana@example.com', password: 'Parola123!'};
  shopper.customerToken = (await shopper.post('/v2/customer-management/customer/login', login)).body.token;
  const [pack] = shop.world.catalogue.packs;
  for (const sku of ['MSR1001', ...pack.skus]) {
    await shopper.post('/checkout/cart/item', {sku, quantity: 1, seller_id: pack.sellerId});
  }
  const {cart} = (await shopper.get('/checkout/cart?collect_totals=1')).body;
  const {id: item_id, seller_id} = Object.values<Json>(cart.cart_items)[0];
  await shopper.patch('/checkout/cart/item/save', {item_id, seller_id});
  // The counter outlives a test, so it would otherwise start from the previous screen's count.
  requests = 0;
  // Only the transport is replaced: the instance's interceptors and its parsing of the answer
  // still run as in the app.
  orvikAxiosInstance.defaults.adapter = async config => {
    requests += 1;
    // The empty base leaves just path and query, which is what the local shop is asked with.
    const path = orvikAxiosInstance.getUri({...config, baseURL: ''});
    const method = (config.method ?? 'get').toUpperCase() as 'GET';
    const {status, body} = await shopper.ask(method, path, config.data && JSON.parse(config.data));
    const isGood = status < 400;
    const data = isGood ? spoil(body) : body;
    // The HTML page must go out as it is; `JSON.stringify` would put it in quotes and make it
    // valid JSON.
    const text = typeof data === 'string' ? data : JSON.stringify(data);
    const response = {status, data: text, statusText: '', headers: {}, config};
    // Axios leaves the check of the status to its adapter, so this one has to throw by itself.
    // Error answers keep their real body.
    if (!isGood) {
      throw new AxiosError(`Status ${status}`, AxiosError.ERR_BAD_RESPONSE, config, undefined, response);
    }
    return response;
  };
}

async function untilNothingIsAsked() {
  // Starting at −1 makes the first wait happen even with no requests. If the count is 3, then 5,
  // then still 5, the loop ends after two waits.
  for (let seen = -1; seen !== requests && requests < MOST_REQUESTS;) {
    seen = requests;
    await act(() => new Promise(resolve => setTimeout(resolve, 60)));
  }
}

beforeAll(async () => {
  setGlobalServices();
  await readCodeAhead();
});

// Gives each test a fresh spy on `captureException`, so that crashes of an earlier one don't
// count.
afterEach(() => jest.restoreAllMocks());

// Cached answers expire by a timer, which would keep the test process running.
afterAll(() => requestCache.clear());

describe.each(SCREENS)('%s', (route, params, askForMore) => {
  test.each(ODD_ANSWERS)('can be drawn from answers that hold %s', async (_, spoil) => {
    jest.spyOn(console, 'warn').mockImplementation();
    jest.spyOn(console, 'error').mockImplementation();
    const crashes = jest.spyOn(crashReporter, 'captureException');
    // The adapter has to be in place before the actions below are dispatched, or their requests
    // would not reach the local shop.
    await openShop(spoil);
    createAppStore();
    store.dispatch(loadStartUpData({afterMaintenance: false}));
    store.dispatch(getFeedsDataStart());

    // An error while drawing ends in the boundary, which then draws nothing. The test therefore
    // judges by the calls of `captureException`, not by whether rendering throws.
    const Screen = screenComponent(route);
    const GuardedScreen = () => (
      <ErrorBoundary place={route} renderFailure={() => null}>
        <Screen />
      </ErrorBoundary>
    );
    renderScreen(GuardedScreen, {name: route, params, store});
    await untilNothingIsAsked();
    if (askForMore) {
      // Comes after the first wait because the screen must be drawn by now: the search, for one,
      // looks up its input field.
      act(askForMore);
      // The search waits for the next key.
      await act(() => new Promise(resolve => setTimeout(resolve, 600)));
      await untilNothingIsAsked();
    }
    expect(crashes.mock.calls).toEqual([]);
    // A wait that was cut off at the limit leaves at least 40 requests, so it fails here.
    expect(requests).toBeLessThan(MOST_REQUESTS);
  });
});
