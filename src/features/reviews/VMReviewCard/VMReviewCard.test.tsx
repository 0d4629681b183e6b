import {act, fireEvent, screen} from '@testing-library/react-native';

import {ReviewService} from '@/gateway/services/ReviewService';
import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import type {Customer} from '@/models/customer';
import type {ProductReview} from '@/models/reviews';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {VMReviewCard} from './VMReviewCard';

const UP = 'PUT review/reviews/upvote/r%2F1';
const DOWN = 'PUT review/reviews/downvote/r%2F1';

const review: ProductReview = {
  _id: 'r/1',
  date: '2026-03-17T14:05:00',
  rating: 4,
  title: 'Bun',
  body: 'Merge bine.',
  customer: {name: 'Ana Maria Popescu', alias: ''},
  verifiedBuyer: true,
  community: {upvotes: 3, downvotes: 1, customers_upvoting: [9], customers_downvoting: []},
};

function openCard(customerId?: number, props: object = {}) {
  const gateway = scriptGateway();
  publishServices({reviewService: new ReviewService()} as ServiceRegistry);
  const store = createAppStore();
  if (customerId !== undefined) {
    store.dispatch(setUserInformation({customer: {id: customerId} as Customer}));
  }
  renderScreen(() => <VMReviewCard review={review} {...props} />, {name: 'Card', store});
  return gateway;
}

const press = async (glyph: string) => {
  fireEvent.press(screen.getByTestId(`Vote/${glyph}`));
  await act(untilIdle);
};
const votes = () =>
  ['like', 'dislike'].map(glyph => {
    const {accessibilityLabel, accessibilityState} = screen.getByTestId(`Vote/${glyph}`).props;
    return [accessibilityLabel.match(/\d+/)[0], accessibilityState.selected];
  });

afterEach(() => jest.restoreAllMocks());

test('the earlier vote is taken back first; presses meanwhile send nothing', async () => {
  const gateway = openCard(9);
  await press('like');
  expect(gateway.names()).toEqual([]);

  const takenBack = gateway.hold(UP);
  gateway.answer(DOWN, {community: {upvotes: 2, downvotes: 2}});
  await press('dislike');
  await press('dislike');
  expect(gateway.names()).toEqual([UP]);
  await act(() => takenBack.answer({}));
  expect(gateway.requests.map(({name, body}) => [name, body])).toEqual([
    [UP, {communityCustomerId: 9, upvotes: -1}],
    [DOWN, {communityCustomerId: 9, downvotes: 1}],
  ]);
  expect(votes()).toEqual([
    ['2', false],
    ['2', true],
  ]);
});

test('a vote stays selected when its request fails', async () => {
  openCard(5);
  await press('like');
  expect(votes()).toEqual([
    ['3', true],
    ['1', false],
  ]);
});

test('a guest who votes is asked to sign in', async () => {
  const gateway = openCard();
  screen.getByText('17.03.2026 la 14:05');
  screen.getByText('AM', {includeHiddenElements: true});
  await press('like');
  expect(gateway.names()).toEqual([]);
  screen.getByText('Pentru a vota o recenzie trebuie sa fii autentificat');
});

test("a seller's review has neither votes nor a purchase", () => {
  openCard(9, {fromVendorReview: true});
  screen.getByText('Merge bine.');
  expect(screen.queryByTestId('Vote/like')).toBeNull();
  expect(screen.queryByText('Achizitie verificata')).toBeNull();
});
