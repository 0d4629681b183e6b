/*
 * Fills in the reservation form as a guest and sends it to a gateway that has an answer for the
 * stores but none for the reservation. The test then checks the body that was sent, the message
 * about the uncertain outcome and that the button can be pressed again.
 */
import {act, screen} from '@testing-library/react-native';

import {setGlobalServices} from '@/app/start/setGlobalServices';
import {addReservationCustomerEmail} from '@/state/reservation/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press, typeInto} from '@/testing/userActions';

import {ReservationForm} from './ReservationForm';

// Jest hoists this call above the imports, so the form is loaded with a Sheet that renders
// nothing.
jest.mock('@/components/sheet/Sheet', () => ({Sheet: () => null}));

const RESERVE = 'POST oms/reservations';
/**
 * These are the route params, and they also reappear unchanged in the request body. Location 3
 * must match the scripted store, whose name the title shows.
 */
const unit = {product_sku: 'TV-2-R77', resealed_code: 'R77', store_location_id: 3};

test('a guest whose answer was lost reads that the reservation may stand, and can send again', async () => {
  setGlobalServices();
  const gateway = scriptGateway({'GET cms/stores': {stores: [{id: 3, name: 'Unirii', meta_title: ''}]}});
  const store = createAppStore();
  // The guest's email is put into the store before rendering. It is not typed into the form, yet
  // it is expected in the body.
  store.dispatch(addReservationCustomerEmail('vecina@example.com'));
  renderScreen(ReservationForm, {store, params: unit});
  await act(untilIdle);
  expect(screen.getByText('Rezerva in magazinul Unirii')).toBeTruthy();
  // The unit stands in one store only.
  expect(screen.queryByText('Schimba magazinul')).toBeNull();

  await typeInto('lastNameField', 'Pop');
  await typeInto('firstNameField', 'Ana');
  await typeInto('mobileField', '0722 123 456');
  await press(screen.getByText(/Sunt de acord/));
  await press('continueButton');

  // The phone keeps the spaces it was typed with, and the newsletter is false because the test
  // never ticks it.
  expect(gateway.requests.find(({name}) => name === RESERVE)?.body).toEqual({
    ...unit,
    customer_email: 'vecina@example.com',
    customer_firstname: 'Ana',
    customer_lastname: 'Pop',
    customer_phone: '0722 123 456',
    reservation_subscribe_newsletter: false,
  });
  expect(screen.getByTestId('GeneralMessage').props.children).toMatch(/Este posibil sa fi fost inregistrata/);
  expect(screen.getByTestId('continueButton')).toBeEnabled();
});
