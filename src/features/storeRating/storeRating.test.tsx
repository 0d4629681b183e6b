import {act, fireEvent, screen} from '@testing-library/react-native';
import type {ReactNode} from 'react';

import {appStorage} from '@/platform/storage';
import {storeReview} from '@/platform/storeReview';
import {setOrderId, setVisibleReviewAppModal} from '@/state/general/actions';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {ReviewAppStore} from './ReviewAppStore';

jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));

const POST = 'POST review/mobile_app_reviews';

let isAvailable = true;
beforeEach(() => {
  isAvailable = true;
  appStorage.remove('hasReviewApp');
  jest.spyOn(storeReview, 'isAvailable').mockImplementation(async () => isAvailable);
});
afterEach(() => jest.restoreAllMocks());

async function ask(flags = {reviewStore: true}) {
  const store = renderScreen(ReviewAppStore, {flags});
  store.dispatch(setOrderId('7001'));
  await act(async () => {
    store.dispatch(setVisibleReviewAppModal(true));
    await untilIdle();
  });
  return store;
}
const posts = (gateway: ReturnType<typeof scriptGateway>) =>
  gateway.requests.filter(({name}) => name === POST).map(({body}) => body);

test('a good rating is posted once and leads to the store’s own dialog', async () => {
  const gateway = scriptGateway({[POST]: {}});
  const store = await ask();
  expect(screen.getByTestId('StoreRating/Next')).toBeDisabled();
  await press('Review/Star/5');
  await press('StoreRating/Next');
  expect(posts(gateway)).toEqual([{body: 'recenzie notata cu 5 stele', rating: 5, orderIncrementId: '7001'}]);

  const dialog = jest.spyOn(storeReview, 'request').mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await press('StoreRating/Next');
  expect(screen.getByText('Scrie recenzie')).toBeVisible();
  await press('StoreRating/Next');
  expect(dialog).toHaveBeenCalledTimes(2);
  expect(screen.queryByTestId('StoreRating')).toBeNull();
  expect(store.getState().generalInfo.showReviewApp).toBeNull();
});

test('a bad rating is posted with its reason, which must say something', async () => {
  const gateway = scriptGateway({[POST]: {}});
  await ask();
  await press('Review/Star/2');
  await press('StoreRating/Next');
  const write = async (text: string) => {
    fireEvent.changeText(screen.getByTestId('StoreRating/Feedback'), text);
    await act(untilIdle);
  };
  await write('prea lent');
  expect(screen.getByTestId('StoreRating/Next')).toBeDisabled();
  await write('prea lent!');
  await press('StoreRating/Next');
  expect(posts(gateway)).toEqual([{body: 'prea lent!', rating: 2, orderIncrementId: '7001'}]);
  expect(screen.queryByTestId('StoreRating/Next')).toBeNull();
});

test('nobody is asked twice, without the shop’s consent, or where the store takes no reviews', async () => {
  scriptGateway();
  await ask({reviewStore: false});
  expect(screen.queryByTestId('StoreRating')).toBeNull();
  isAvailable = false;
  await ask();
  expect(screen.queryByTestId('StoreRating')).toBeNull();
  isAvailable = true;
  await ask();
  expect(screen.getByTestId('StoreRating')).toBeVisible();
  await ask();
  expect(screen.queryByTestId('StoreRating')).toBeNull();
});
