/*
 * Drives the reservation details through a failed load, a retry and a press on the product. The
 * gateway starts with no answers, and the reservation is scripted after the first load has
 * settled.
 */
import {act, screen} from '@testing-library/react-native';

import {setGlobalServices} from '@/app/start/setGlobalServices';
import {navigationRef} from '@/navigation/navigate';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {MyReservationDetails} from './MyReservationDetails';

const REQUEST = 'GET oms/reservations/7';
/**
 * Two units at 1299.99 make the 2.599,98 lei expected below.
 */
const reservation = {
  id: 7,
  increment_id: 'R7',
  created_at: '2027-01-01T10:00:00Z',
  store: {name: 'Unirii'},
  items: [
    {
      product_sku: 'TV-2-R77',
      product_name: 'Televizor',
      qty_ordered: '2',
      selling_price: '1299.99',
      additional_data: {resealed_code: 'R77'},
    },
  ],
};

test('a failed reservation is asked for again; an open-box unit leads to its product', async () => {
  setGlobalServices();
  const gateway = scriptGateway();
  renderScreen(MyReservationDetails, {params: {id: 7}, otherScreens: {ProductScreen: () => null}});
  await act(untilIdle);
  // Must come after the wait above: scripted earlier, the first load would succeed and there would
  // be no retry button to press.
  gateway.answer(REQUEST, {reservation});
  await press('LoadFailure/Retry');
  expect(screen.getByText('2.599,98 lei')).toBeTruthy();

  await press(screen.getByText('Televizor'));
  // The ordered TV-2-R77 with resealed code R77 has to open as TV-2.
  expect(navigationRef.getCurrentRoute()).toMatchObject({params: {productSKU: 'TV-2'}});
});
