import {screen} from '@testing-library/react-native';
import 'dayjs/locale/ro';
import dayjs from 'dayjs';

import type {Cart, EstimatedDelivery} from '@/models/cart';
import {updateCartSuccess} from '@/state/cart/actions';
import {updatePlannedShippingDate} from '@/state/cartSelection/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';

import {CartItemDeliveryEstimate} from './CartItemDeliveryEstimate';

const ESTIMATE = {
  estimated_delivery_days: '2-3',
  deliver_to_locality: 'BUCURESTI SECTOR 2',
  deliver_from_region: 'Ilfov',
  carrier: 'Rapid',
} as EstimatedDelivery;
const ROUTE = 'Livrare estimata in BUCURESTI, prin Rapid, din Ilfov:';

beforeAll(() => dayjs.locale('ro'));
beforeEach(() => jest.useFakeTimers({now: new Date(2025, 2, 1, 12)}));
afterEach(() => jest.useRealTimers());

test.each<[string, EstimatedDelivery | null, string?, string?]>([
  [`${ROUTE} 2-3 zile lucratoare`, ESTIMATE],
  [`${ROUTE} 04 martie`, {...ESTIMATE, estimated_delivery_days_number: 3}],
  [`${ROUTE} 7 martie`, ESTIMATE, '2025-03-07'],
  ['Data de livrare: 09 martie', ESTIMATE, '2025-03-07', '2025-03-09'],
  ['Data de livrare: 7 martie', null, '2025-03-07'],
  ['', null],
  ['', {...ESTIMATE, estimated_delivery_days: null as never}],
])('"%s"', (text, estimate, plannedDay = '', chosenDay = '') => {
  const store = createAppStore();
  const cart = {token: 'C', planned_shipping: {delivery_date: plannedDay}};
  store.dispatch(updateCartSuccess({cart: cart as unknown as Cart}));
  store.dispatch(updatePlannedShippingDate(chosenDay || null));
  const Line = () => <CartItemDeliveryEstimate deliveryEstimate={estimate} />;
  renderScreen(Line, {store});
  if (text) {
    expect(screen.getByText(text)).toBeVisible();
  } else {
    expect(screen.queryByText(/livrare/i)).toBeNull();
  }
});
