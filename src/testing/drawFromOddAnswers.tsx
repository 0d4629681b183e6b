import {act, screen} from '@testing-library/react-native';
import {AxiosError} from 'axios';
import type {ComponentType, ReactNode} from 'react';

import {ErrorBoundary} from '@/app/failures/ErrorBoundary';
import {setGlobalServices} from '@/app/start/setGlobalServices';
import {prefetchCode} from '@/components/Screen/lazyComponent';
import type {ScreenTable} from '@/components/Screen/lazyScreen';
import {requestCache} from '@/features/requests/requestCache';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {CART_TOKEN_KEY, USER_TOKEN_KEY} from '@/gateway/storedTokens';
import type {ScreenRoute} from '@/navigation/routes';
import {crashReporter} from '@/platform/crashReporter';
import {appStorage, secureStorage} from '@/platform/storage';
import {loadStartUpData} from '@/state/general/actions';
import {getFeedsDataStart} from '@/state/home/actions';
import {createAppStore, store} from '@/state/store';

import {renderScreen} from './renderScreen';
import {buildServer} from '../../local-shop/server';
import {TestShopper} from '../../local-shop/testShopper';

jest.mock('@shopify/flash-list', () => {
  const {FlatList} = jest.requireActual('react-native');
  return {FlashList: (props: object) => <FlatList {...props} updateCellsBatchingPeriod={0} />};
});

jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));

interface Opening {
  /** What the screen is opened with. A function asks the faulty backend for it, as the screen before does. */
  params?: object | (() => Promise<object>);
  /** Makes the screen ask for more than it opens with. */
  askForMore?: () => void;
}

type Json = any;
const isRecord = (value: Json) => value !== null && typeof value === 'object' && !Array.isArray(value);

/** Puts something else in the place of every list, from the innermost outwards. */
function withLists(value: Json, change: (list: Json[]) => Json): Json {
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

const unspoiled = (body: Json): Json => body;

/** Members that are written in one way only. */
const EXACT_MEMBERS = [
  'active',
  'default_billing',
  'default_shipping',
  'visible_in_checkout',
  'is_campaign',
  'show_on_listing',
  'should_pickup',
];

/** Texts for numbers, and "0" and "1" for flags. */
function rewritten(value: Json): Json {
  if (Array.isArray(value)) {
    return value.map(rewritten);
  }
  if (isRecord(value)) {
    const members = Object.entries(value).map(([name, member]) => [
      name,
      EXACT_MEMBERS.includes(name) ? member : rewritten(member),
    ]);
    return Object.fromEntries(members);
  }
  return typeof value === 'boolean' || typeof value === 'number' ? String(Number(value)) : value;
}

const ODD_ANSWERS: [string, (body: Json) => Json][] = [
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

const MOST_REQUESTS = 40;
let requests = 0;
let unanswered = 0;

type Shop = (method: 'GET', path: string, body?: Json) => Promise<{status: number; body: Json}>;

async function openShop(): Promise<Shop> {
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
  const {addresses} = (await shopper.get('/customer-management/address')).body;
  for (const address_type of [1, 2]) {
    await shopper.post('/checkout/cart/address', {...addresses[0], address_type});
  }
  await shopper.post('/checkout/cart/paymentMethod', {payment_code: 'cash_on_delivery', form_data: {}});
  // Without them the app is a guest's, who has no cart to ask for.
  await secureStorage.setItem(USER_TOKEN_KEY, shopper.customerToken!);
  appStorage.set(CART_TOKEN_KEY, shopper.cartToken!);
  return (method, path, body) => shopper.ask(method, path, body);
}

/** The shop answers the app's requests, and each good answer is spoiled on its way. */
function connect(shop: Shop, spoil: (body: Json) => Json) {
  requests = 0;
  unanswered = 0;
  orvikAxiosInstance.defaults.adapter = async config => {
    requests += 1;
    unanswered += 1;
    const path = orvikAxiosInstance.getUri({...config, baseURL: ''});
    const method = (config.method ?? 'get').toUpperCase() as 'GET';
    const {status, body} = await shop(method, path, config.data && JSON.parse(config.data));
    unanswered -= 1;
    const isGood = status < 400;
    const data = isGood ? spoil(body) : body;
    const text = typeof data === 'string' ? data : JSON.stringify(data);
    const response = {status, data: text, statusText: '', headers: {}, config};
    if (!isGood) {
      throw new AxiosError(`Status ${status}`, AxiosError.ERR_BAD_RESPONSE, config, undefined, response);
    }
    return response;
  };
}

/** Phones crash when a text, which can also be the 0 of `count && <Label />`, stands outside of a text element. */
function findStrayTexts(drawn: Json, parent = ''): string[] {
  if (typeof drawn === 'string') {
    return parent === 'Text' ? [] : [`"${drawn}" in ${parent}`];
  }
  const children: Json[] = Array.isArray(drawn) ? drawn : (drawn?.children ?? []);
  return children.flatMap(child => findStrayTexts(child, drawn.type ?? parent));
}

const textsOf = (drawn: Json): string[] =>
  typeof drawn === 'string'
    ? [drawn]
    : (Array.isArray(drawn) ? drawn : (drawn?.children ?? [])).flatMap(textsOf);

async function untilNothingIsAsked() {
  for (let seen = -1; (unanswered > 0 || seen !== requests) && requests < MOST_REQUESTS;) {
    seen = requests;
    await act(() => new Promise(resolve => setTimeout(resolve, 60)));
  }
}

beforeAll(async () => {
  setGlobalServices();
  await prefetchCode();
});

afterEach(() => jest.restoreAllMocks());

// Cached answers expire by a timer, which would keep the test process running.
afterAll(() => requestCache.clear());

/** Draws each screen of a feature from the answers of a faulty backend. `openings`: for screens that need some. */
export function drawFromOddAnswers(
  screens: ScreenTable,
  openings: Partial<Record<ScreenRoute, Opening>> = {},
) {
  const entries = Object.entries(screens) as [ScreenRoute, ComponentType][];
  describe.each(entries)('%s', (route, Screen) => {
    const {params, askForMore} = openings[route] ?? {};

    /** Returns the texts that the screen shows. */
    async function draw(shop: Shop, spoil: (body: Json) => Json) {
      jest.spyOn(console, 'warn').mockImplementation();
      jest.spyOn(console, 'error').mockImplementation();
      const crashes = jest.spyOn(crashReporter, 'captureException');
      connect(shop, spoil);
      createAppStore();
      store.dispatch(loadStartUpData({afterMaintenance: false}));
      store.dispatch(getFeedsDataStart());

      const GuardedScreen = () => (
        <ErrorBoundary place={route} renderFailure={() => null}>
          <Screen />
        </ErrorBoundary>
      );
      // What the screen before couldn't load, it can't hand on.
      const opened =
        typeof params === 'function'
          ? await params().catch((error: unknown) =>
              spoil === unspoiled ? Promise.reject(error) : undefined,
            )
          : params;
      renderScreen(GuardedScreen, {name: route, params: opened, store});
      await untilNothingIsAsked();
      if (askForMore) {
        act(askForMore);
        // The search waits for the next key.
        await act(() => new Promise(resolve => setTimeout(resolve, 600)));
        await untilNothingIsAsked();
      }
      expect(crashes.mock.calls).toEqual([]);
      expect(findStrayTexts(screen.toJSON())).toEqual([]);
      expect(requests).toBeLessThan(MOST_REQUESTS);
      return textsOf(screen.toJSON());
    }

    test.each(ODD_ANSWERS)('can be drawn from answers that hold %s', async (_, spoil) => {
      await draw(await openShop(), spoil);
    });

    test('reads the same from answers that hold what they should, and texts for flags and numbers', async () => {
      const shop = await openShop();
      // What the shop has told once, it tells otherwise the next time: a second order has another number.
      const answers: Record<string, ReturnType<Shop>> = {};
      const texts = await draw((...request) => (answers[`${request}`] = shop(...request)), unspoiled);
      screen.unmount();
      expect(await draw((...request) => answers[`${request}`] ?? shop(...request), rewritten)).toEqual(texts);
    });
  });
}
