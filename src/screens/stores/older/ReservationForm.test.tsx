/*
 * Runs the reservation form against a scripted gateway and a real app store. The cases are a
 * guest's request whose answer is lost, a reservation that makes other requests load again, and a
 * session that ends midway. Each test sets the services and the script before it renders, and lets
 * the first requests settle before it goes on.
 */
import {act, screen} from '@testing-library/react-native';

import {setGlobalServices} from '@/app/start/setGlobalServices';
import {usePagedRequest} from '@/features/requests/usePagedRequest';
import {useRequest} from '@/features/requests/useRequest';
import {loadReservationsPage, reservationsKey} from '@/features/reservations/reservationRequests';
import {storesWithProduct} from '@/features/stores/storesWithProduct';
import {navigationRef} from '@/navigation/navigate';
import {addReservationCustomerEmail} from '@/state/older/reservation/actions';
import {logOutUserFinish, postLoginSuccess} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press, typeInto} from '@/testing/userActions';

import {ReservationForm} from './ReservationForm';

// Jest hoists this call above the imports, so the screens load with a Sheet that renders nothing.
jest.mock('@/components/sheet/Sheet', () => ({Sheet: () => null}));

const RESERVE = 'POST oms/reservations';
/**
 * The resealed_code is what hides the menu item for another store. The id 3 matches the store in
 * the scripted lists.
 */
const unit = {product_sku: 'TV-2-R77', resealed_code: 'R77', store_location_id: 3};

/**
 * Fills in the form as a guest: the terms checkbox isn't shown to customers. The e-mail isn't
 * typed, because its field is disabled and takes its value from the state.
 */
async function reserve() {
  await typeInto('lastNameField', 'Pop');
  await typeInto('firstNameField', 'Ana');
  await typeInto('mobileField', '0722 123 456');
  await press(screen.getByText(/Sunt de acord/));
  await press('continueButton');
}

test('a guest whose answer was lost reads that the reservation may stand, and can send again', async () => {
  setGlobalServices();
  // The script holds no reply for RESERVE, which stands for the lost answer.
  const gateway = scriptGateway({'GET cms/stores': {stores: [{id: 3, name: 'Unirii', meta_title: ''}]}});
  const store = createAppStore();
  store.dispatch(addReservationCustomerEmail('vecina@example.com'));
  renderScreen(ReservationForm, {store, params: unit});
  await act(untilIdle);
  expect(screen.getByText('Rezerva in magazinul Unirii')).toBeTruthy();
  // The unit stands in one store only.
  expect(screen.queryByText('Schimba magazinul')).toBeNull();

  await reserve();
  // The phone number goes out as typed, spaces included. A guest's newsletter choice is sent even
  // when it is false.
  expect(gateway.requests.find(({name}) => name === RESERVE)?.body).toEqual({
    ...unit,
    customer_email: 'vecina@example.com',
    customer_firstname: 'Ana',
    customer_lastname: 'Pop',
    customer_phone: '0722 123 456',
    reservation_subscribe_newsletter: false,
  });
  expect(screen.getByTestId('GeneralMessage').props.children).toMatch(/Este posibil sa fi fost inregistrata/);
  // The button is disabled while a request is busy, so this also shows that the failed one has
  // ended.
  expect(screen.getByTestId('continueButton')).toBeEnabled();
});

test('after a reservation the shop below reads the stock and the reservations again', async () => {
  setGlobalServices();
  const [STOCK, RESERVATIONS] = [
    'GET catalog/product/store_availability/TV-2',
    'GET oms/reservations?page_no=1',
  ];
  const gateway = scriptGateway({
    'GET cms/stores': {stores: [{id: 3, name: 'Unirii', meta_title: ''}]},
    [STOCK]: {product: {stockInfo: []}},
    [RESERVATIONS]: {reservations: []},
    [RESERVE]: {reservation: {data: {increment_id: 'R1'}}},
  });
  const store = createAppStore();
  store.dispatch(addReservationCustomerEmail('vecina@example.com'));
  // Mounts the two requests that a reservation refreshes, as the screens below the form would.
  // Without them nothing would be there to load again.
  const Shop = () => {
    useRequest(['storesWithProduct', 'TV-2', 3], () => storesWithProduct('TV-2'), {isPublic: true});
    usePagedRequest([...reservationsKey, 'all'], loadReservationsPage, {idOf: ({id}) => id});
    return null;
  };
  renderScreen(Shop, {
    name: 'Tab',
    store,
    otherScreens: {ReservationFormScreen: ReservationForm, ReservationSuccess: () => null},
  });
  act(() => navigationRef.navigate('ReservationFormScreen', unit));
  await act(untilIdle);
  // Empties the record of the first load, so that the last check sees only what the reservation
  // itself sets off.
  gateway.requests.length = 0;
  await reserve();
  expect(navigationRef.getCurrentRoute()?.name).toBe('ReservationSuccess');
  expect(gateway.names()).toEqual([RESERVE, STOCK, RESERVATIONS]);
});

test('a customer whose session ends is asked who reserves, and keeps the chosen store', async () => {
  setGlobalServices();
  scriptGateway({'GET cms/stores': {stores: []}, 'GET oms/reservations?page_no=1': {reservations: []}});
  const store = createAppStore();
  store.dispatch(
    postLoginSuccess({customer: {id: 7, email: 'ana@example.com', first_name: '', last_name: ''}}),
  );
  renderScreen(ReservationForm, {store, params: unit, otherScreens: {ReservationAuthScreen: () => null}});
  await act(untilIdle);
  expect(navigationRef.getCurrentRoute()?.name).toBe('ReservationForm');
  // No e-mail was put into the reservation state, and the customer was signed in when the form
  // opened. Either is enough for useSignInAgain to act.
  await act(async () => store.dispatch(logOutUserFinish()));
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'ReservationAuthScreen', params: unit});
});
