import {act, screen} from '@testing-library/react-native';

import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import {VendorService} from '@/gateway/services/VendorService';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {VendorReviews} from './VendorReviews';

jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

const pageBy = (order: string) =>
  `GET review/seller_reviews?limit=5&sellerId=12&page=0&sortBy=${order}&orderBy=desc`;
const NONE = {items: [], meta: {page: 0, total_pages: 1}};

afterEach(() => jest.restoreAllMocks());

test('the summary and the button wait for the first reviews, the summary stays in another order', async () => {
  const gateway = scriptGateway();
  publishServices({vendorsService: new VendorService()} as ServiceRegistry);
  const first = gateway.hold(pageBy('date'));
  const next = gateway.hold(pageBy('upvotes'));
  const shown = () =>
    [screen.queryByTestId('Reviews/Sort'), screen.queryByText('Adauga recenzie')].map(Boolean);
  renderScreen(VendorReviews, {params: {sellerId: 12, reviewsSummaries: {reviews: {total: 9, value: 3}}}});
  await act(untilIdle);
  expect(shown()).toEqual([false, false]);
  await act(() => first.answer(NONE));
  expect(shown()).toEqual([true, true]);
  await press('Reviews/Sort');
  await press(screen.getByText('Cele mai votate'));
  expect(shown()).toEqual([true, false]);
  await act(() => next.answer(NONE));
  expect(shown()).toEqual([true, true]);
});
