import {act, screen} from '@testing-library/react-native';

import {LocationService} from '@/gateway/services/LocationService';
import {ReservationService} from '@/gateway/services/ReservationService';
import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import {deviceStorage} from '@/platform/storage';
import {postLoginSuccess} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {ProductReservationStock} from './ProductReservationStock';

const CLUJ = {latitude: 46, longitude: 24};
const stores = [
  {id: 1, erp_id: 101, name: 'Pipera', latitude: '44.48', longitude: '26.11'},
  {id: 2, erp_id: 1, name: 'Zorilor', latitude: '46.75', longitude: '23.59'},
];
const STOCK = 'GET catalog/product/store_availability/TV%2F1';
const KEPT = JSON.stringify({storeId: 2, storeName: 'Zorilor'});

type Known = {
  customer?: object;
  kept?: string;
  position?: {latitude: number; longitude: number};
  stock?: unknown;
};

async function openProduct({customer, kept, position, stock}: Known) {
  const gateway = scriptGateway({'GET cms/stores': {stores}});
  if (stock) {
    gateway.answer(STOCK, stock);
  }
  await deviceStorage.removeItem('favoriteVrStore');
  if (kept) {
    await deviceStorage.setItem('favoriteVrStore', kept);
  }
  const locationService = Object.assign(new LocationService(), {
    userLastLocation: position ?? null,
    getGeolocation: async () => ({coords: CLUJ}),
  });
  publishServices({locationService, reservationService: new ReservationService()} as ServiceRegistry);
  const store = createAppStore();
  if (customer) {
    store.dispatch(postLoginSuccess({customer: {id: 1, ...customer}} as never));
  }
  const Page = () => (
    <ProductReservationStock productSku="TV/1" reservationAvailability onButtonPress={() => undefined} />
  );
  renderScreen(Page, {store});
  // The store, then its stock.
  await act(untilIdle);
  await act(untilIdle);
  return locationService;
}

afterEach(() => jest.restoreAllMocks());

const stockOf = (id: number, qty: number) => ({product: {stockInfo: [{...stores[id - 1], qty}]}});

test.each<[string, Known, string | RegExp, string | null]>([
  [
    'the favourite of the account',
    {customer: {store_id: 1}, kept: KEPT, stock: stockOf(1, 6)},
    'Pipera',
    'Stoc suficient',
  ],
  [
    'a consultant’s own favourite, not the store of the account',
    {customer: {store_id: 1, sales_consultant_id: 7}, kept: KEPT, stock: {data: stockOf(2, 3)}},
    'Zorilor',
    'Cantitate redusa',
  ],
  [
    'the favourite that a guest has on the device',
    {kept: KEPT, stock: stockOf(1, 6)},
    'Zorilor',
    'stoc epuizat in acest magazin',
  ],
  ['the nearest store', {position: CLUJ, stock: stockOf(2, 1)}, 'Zorilor', 'Produs expus in magazin'],
  ['the store alone when its stock can’t be read', {kept: KEPT}, 'Zorilor', null],
  ['an invitation when nothing is known', {kept: '{'}, /^Verifica stocul/, null],
])('shows %s', async (_, known, store, stock) => {
  await openProduct(known);
  expect(screen.getByText(store)).toBeTruthy();
  const texts = screen.queryAllByText(/^(Stoc suficient|Cantitate redusa|stoc epuizat.*|Produs expus.*)$/);
  expect(texts.map(({props}) => props.children)).toEqual(stock ? [stock] : []);
});

test('the nearest store becomes the favourite on this device', async () => {
  await openProduct({position: CLUJ});
  expect(await deviceStorage.getItem('favoriteVrStore')).toBe(KEPT);
});

test('the first product page asks for the position, so that further ones know the nearest store', async () => {
  const locationService = await openProduct({});
  expect(screen.getByText(/^Verifica stocul/)).toBeTruthy();
  expect(locationService.userLastLocation).toEqual(CLUJ);
});
