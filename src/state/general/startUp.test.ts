/*
 * Tests the start-up of the app against a scripted gateway and the real store, sagas and reducers.
 * A test sets up answers and stored values first, then creates the store and dispatches the
 * start-up, and finally reads the state. The cases cover when the interface opens, what happens
 * when requests or storage fail, which stored values are restored, and how maintenance and
 * campaigns end. Storage is shared between the tests, so it is reset around each of them.
 */
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {appStorage, deviceStorage, secureStorage} from '@/platform/storage';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {prefetchCurrentCampaign, retrievePromotion} from '../promotion/retrievePromotion';
import {getCartInfoState, getStartupState, getTakeoverState} from '../selectors';
import {createAppStore} from '../store';
import {checkTakeoverState, loadStartUpData, markPerformedTakeover, setMaintenance} from './actions';

/**
 * These names must match the requests as the gateway reports them, method and query included, or
 * an answer would reach no request.
 */
const CUSTOMER = 'GET customer-management/customer';
const CAMPAIGN = 'GET promo/campaign/?include_products=1';
/**
 * The least a campaign answer needs to be offered for the home screen; the slug doubles as the
 * name.
 */
const takeover = (slug: string) => ({
  campaign: {slug, name: slug, mobile_takeover: true},
  products: [],
  tree: [],
});
const product = (sku: number) => ({sku: `A${sku}`, name: 'Telefon', image: ''});

/**
 * Copies the storage methods before a test replaces them, so that `afterEach` can put them back.
 */
const readable = {secure: {...secureStorage}, device: {...deviceStorage}};
const unreadable = () => Promise.reject(new Error('unreadable'));

/**
 * Returns once nothing is pending any more, so a request held open by the test does not block it.
 */
async function startUp(afterMaintenance = false) {
  const store = createAppStore();
  store.dispatch(loadStartUpData({afterMaintenance}));
  await untilIdle();
  return store;
}

beforeEach(async () => {
  await secureStorage.setItem('userToken', 'T1');
  await deviceStorage.removeItem('welcome-presented');
  // Values left by an earlier test would otherwise be restored into the new store.
  for (const key of ['cartInfo', 'productsViewMode', 'history', 'compare']) {
    await deviceStorage.removeItem(key);
  }
});

afterEach(() => {
  jest.restoreAllMocks();
  // `restoreAllMocks` undoes the spies on `Date.now` only; `getItem` was replaced by assignment
  // and has to be put back by hand.
  Object.assign(secureStorage, readable.secure);
  Object.assign(deviceStorage, readable.device);
});

test('the interface opens when the customer and the campaign have answered, and not before', async () => {
  const gateway = scriptGateway();
  // Held requests stay open until the test answers them, which makes the order of the two answers
  // certain.
  const customer = gateway.hold(CUSTOMER);
  const campaign = gateway.hold(CAMPAIGN);
  const store = await startUp();
  await campaign.answer(takeover('black-friday'));
  // Still the initial empty object: the campaign alone is not enough.
  expect(getStartupState(store.getState())).toEqual({});

  await customer.answer({customer: {id: 1}});
  expect(getStartupState(store.getState())).toEqual({
    isReady: true,
    showWelcome: true,
    afterMaintenance: false,
  });
  expect(getTakeoverState(store.getState()).pendingTakeoverSlug).toBe('black-friday');
  expect(store.getState().authInfo.customer_data).toMatchObject({customer: {id: 1}});
});

test('the campaign that was requested before the start is requested again only by whoever asks later', async () => {
  const gateway = scriptGateway();
  const sent = () => gateway.names().filter(name => name === CAMPAIGN).length;
  // The request sent ahead fails, while the answer scripted afterwards would succeed. A null slug
  // after the start-up thus shows that it used the failed request and sent none of its own.
  gateway.fail(CAMPAIGN, 444);
  prefetchCurrentCampaign();
  await untilIdle();
  gateway.answer(CAMPAIGN, takeover('summer'));
  const store = await startUp();
  expect(sent()).toBe(1);
  expect(getTakeoverState(store.getState()).pendingTakeoverSlug).toBeNull();

  // The failed result is used up by the start-up, so this call sends the second request and gets
  // the campaign.
  expect((await retrievePromotion()).data.campaign?.slug).toBe('summer');
  expect(sent()).toBe(2);
});

// Each row has a name and a function that breaks one thing. The start-up must get to `isReady` in
// all of them, because an uncaught error in a forked saga would cancel it before that.
test.each<[string, (gateway: ReturnType<typeof scriptGateway>) => unknown]>([
  ['there is no connection', () => undefined],
  ['the customer request fails', gateway => gateway.fail(CUSTOMER, 500)],
  [
    'the customer is refused in an unknown form',
    gateway => gateway.fail(CUSTOMER, 400, {messages: {error: 'x'}}),
  ],
  ['the session has ended', gateway => gateway.fail(CUSTOMER, 401)],
  ['the customer is missing in the answer', gateway => gateway.answer(CUSTOMER, {})],
  ['the customer answer is empty', gateway => gateway.answer(CUSTOMER, '')],
  ['no campaign is active', gateway => gateway.fail(CAMPAIGN, 404)],
  ['the campaign request fails', gateway => gateway.fail(CAMPAIGN, 500)],
  ['the campaign answer is empty', gateway => gateway.answer(CAMPAIGN, null)],
  ['the credentials can not be read', () => Object.assign(secureStorage, {getItem: unreadable})],
  ['the device can not be read', () => Object.assign(deviceStorage, {getItem: unreadable})],
])('the interface opens although %s', async (_, break_) => {
  // Has to run before the store exists, as the requests and reads begin with the start-up.
  break_(scriptGateway());
  const store = await startUp();
  expect(getStartupState(store.getState()).isReady).toBe(true);
  // No row scripts a usable customer, so null is right also where only the campaign fails.
  expect(store.getState().authInfo.customer_data).toBeNull();
});

test('a request that is never answered keeps the interface closed for some seconds only', async () => {
  // Must come before the start-up, so that its delay runs on the fake clock.
  jest.useFakeTimers();
  const gateway = scriptGateway({[CAMPAIGN]: takeover('summer')});
  const customer = gateway.hold(CUSTOMER);
  const store = createAppStore();
  store.dispatch(loadStartUpData({afterMaintenance: false}));
  // The longest wait is 6000 ms: after 5000 the interface is still closed, after 10000 in all it
  // is open.
  await jest.advanceTimersByTimeAsync(5_000);
  expect(getStartupState(store.getState()).isReady).toBeFalsy();
  await jest.advanceTimersByTimeAsync(5_000);
  expect(getStartupState(store.getState()).isReady).toBe(true);

  // The customer answers after the interface has opened and must still reach the store, since the
  // wait is given up but not the request.
  void customer.answer({customer: {id: 1}});
  await jest.advanceTimersByTimeAsync(100);
  jest.useRealTimers();
  expect(store.getState().authInfo.customer_data).toMatchObject({customer: {id: 1}});
});

test('a stored value that is broken keeps neither the interface nor the other values away', async () => {
  scriptGateway();
  await deviceStorage.setItem('welcome-presented', 'true');
  // Cut-off JSON, which makes parsing throw; the values below must be restored all the same.
  await deviceStorage.setItem('cartInfo', '{"cart":');
  await deviceStorage.setItem('productsViewMode', 'false');
  await deviceStorage.setItem('history', JSON.stringify([...Array(15).keys()].map(product)));
  await deviceStorage.setItem('compare', '[null, {"small_image": "/a.jpg"}, {"sku": "A1"}]');
  const {generalInfo, historyList, compareProductsInfo, cartInfo} = (await startUp()).getState();
  expect(generalInfo.startUpState).toMatchObject({isReady: true, showWelcome: false});
  expect(generalInfo.productsViewMode).toBe(false);
  // Of the 15 stored products, A0 to A14, the first ten remain: A0 to A9.
  expect(historyList.history).toEqual([...Array(10).keys()].map(product));
  // Null and the entry without a sku are dropped; A1 stays and gets an empty image.
  expect(compareProductsInfo.compareProducts).toEqual([{sku: 'A1', small_image: ''}]);
  expect(cartInfo.cart).toBeNull();
});

test("an older version's cart is taken over, although the first request takes it from the device", async () => {
  scriptGateway();
  // Without this a token left by an earlier test could hide whether the one from the old cart is
  // taken over.
  appStorage.remove('cartToken');
  await deviceStorage.setItem('cartInfo', JSON.stringify({cart: {token: 'C1', total: 5}}));
  // Sent before the start-up, so that the old cart has already left the device when
  // `loadLocalData` asks for it. The answer does not matter, hence the ignored error.
  await orvikAxiosInstance.get('catalog/category/tree').catch(() => undefined);
  const store = await startUp();
  expect(getCartInfoState(store.getState()).cart).toEqual({token: 'C1', total: 5});
  expect(appStorage.getString('cartToken')).toBe('C1');
});

test('maintenance ends with the start-up that follows it, and with no other', async () => {
  scriptGateway();
  const store = await startUp();
  store.dispatch(setMaintenance({isOn: true, message: 'Revenim'}));
  expect(store.getState().generalInfo).toMatchObject({startUpState: {isReady: false}});

  // An ordinary start-up finishes here, yet the maintenance has to stay on.
  store.dispatch(loadStartUpData({afterMaintenance: false}));
  await untilIdle();
  expect(store.getState().generalInfo.maintenanceState.isOn).toBe(true);

  store.dispatch(loadStartUpData({afterMaintenance: true}));
  await untilIdle();
  expect(store.getState().generalInfo.maintenanceState).toEqual({isOn: false});
});

test('a campaign takes the home screen over once, the next one again', async () => {
  const gateway = scriptGateway({[CAMPAIGN]: takeover('summer')});
  const store = await startUp();
  const pendingAfterCheck = async () => {
    // False asks for an unforced check, which respects the time of the last one.
    store.dispatch(checkTakeoverState(false));
    await untilIdle();
    return getTakeoverState(store.getState()).pendingTakeoverSlug;
  };
  // Records "summer" as shown and the present time as the last check.
  store.dispatch(markPerformedTakeover('summer'));

  gateway.answer(CAMPAIGN, takeover('autumn'));
  expect(await pendingAfterCheck()).toBeNull(); // asked a moment ago

  const now = Date.now();
  // The check is 61 seconds later than the last one, which is enough for the backend to be asked
  // again, and "autumn" differs from the slug shown last.
  jest.spyOn(Date, 'now').mockReturnValue(now + 61_000);
  expect(await pendingAfterCheck()).toBe('autumn');

  store.dispatch(markPerformedTakeover('autumn'));
  // The marking above took the mocked time, now + 61 s, so this check comes 139 s later. It is not
  // held back by the time; null results because "autumn" was shown already.
  jest.spyOn(Date, 'now').mockReturnValue(now + 200_000);
  expect(await pendingAfterCheck()).toBeNull();
});
