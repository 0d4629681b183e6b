/*
 * Tests how the loaders and the known favourites follow a change to one product. The card's own
 * loader is `loadingSku`, and the app-wide one is `loading`. After a change succeeds, the skus and
 * the page are read again, and the tests hold back answers to see what the store contains in
 * between.
 */
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {loadingStart, setLoadingSku} from '../general/actions';
import {createAppStore} from '../store';
import {addWishlistProductStart, getWishlistIdsSuccess, removeWishlistProductStart} from './actions';

const ADD = 'POST checkout/wishlist/item';
/**
 * The slash in A/1 is encoded, or it would split the path.
 */
const REMOVE = 'DELETE checkout/wishlist/A%2F1';
const SKUS = 'GET checkout/wishlist/all';
const PAGE = 'GET checkout/wishlist';
const page = {products: [], metadata: {total_pages: 1, total_items: 1}};

/** Does the same as the favourite button of a card or of the product page. */
function pressHeart(start: typeof addWishlistProductStart | typeof removeWishlistProductStart) {
  const store = createAppStore();
  // A favourite known beforehand shows whether a failure leaves the old list in place.
  store.dispatch(getWishlistIdsSuccess({skus: ['B2']}));
  store.dispatch(loadingStart());
  store.dispatch(setLoadingSku('A/1'));
  store.dispatch(start('A/1'));
  return store;
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['added', addWishlistProductStart, ADD],
  ['removed', removeWishlistProductStart, REMOVE],
])('the loader stays until the favourites are known again after one was %s', async (_, start, request) => {
  const gateway = scriptGateway({[request]: {}, [PAGE]: page});
  const skus = gateway.hold(SKUS);
  const store = pressHeart(start);
  await untilIdle();
  // The change itself is done, so the card's loader has ended. The other one waits for the skus.
  expect(store.getState().generalInfo).toMatchObject({loading: true, loadingSku: null});
  await skus.answer({skus: ['A/1', 'B2']});
  expect(store.getState().generalInfo.loading).toBe(false);
  expect(store.getState().wishlistInfo).toMatchObject({
    wishlistIDs: {skus: ['A/1', 'B2']},
    wishlistInfo: page,
  });
});

// A request missing from the script gets no answer, as without a connection. In the third case the
// addition succeeds and only the reading after it fails.
test.each([
  ['the change is refused', addWishlistProductStart, {}, {message: 'Produs inexistent'}],
  ['the removal finds no connection', removeWishlistProductStart, {}, null],
  ['the favourites can not be read again', addWishlistProductStart, {[ADD]: {}}, null],
])('the loader ends when %s', async (_, start, script, error) => {
  const gateway = scriptGateway(script);
  if (error) {
    gateway.fail(ADD, 400, error);
  }
  const {generalInfo, wishlistInfo} = await untilIdle().then(async () => {
    const store = pressHeart(start);
    await untilIdle();
    return store.getState();
  });
  expect(generalInfo).toMatchObject({loading: false, loadingSku: null});
  expect(wishlistInfo).toMatchObject({wishlistIDs: {skus: ['B2']}, addWishlistError: error});
});

// An answer is followed by a reading unless a later change is still pending. For the order 1, 2,
// 0, the answer to 1 reads nothing because 2 is open, while 2 and then 0 each cause a reading,
// which makes two.
test.each([
  ['in their order', [0, 1, 2], 1],
  ['the first one last', [1, 2, 0], 2],
  ['in reverse', [2, 1, 0], 3],
])(
  'quick changes are answered %s: the favourites are read after the last one',
  async (_, order, readings) => {
    const gateway = scriptGateway({[SKUS]: {skus: ['B2']}, [PAGE]: page});
    const store = createAppStore();
    const answers: ReturnType<typeof gateway.hold>[] = [];
    for (const sku of ['A1', 'A2', 'A3']) {
      // Held before the dispatch, so that `answers[0]` belongs to A1, `answers[1]` to A2 and
      // `answers[2]` to A3.
      answers.push(gateway.hold(ADD));
      store.dispatch(setLoadingSku(sku));
      store.dispatch(addWishlistProductStart(sku));
      await untilIdle();
    }
    for (const [place, number] of order.entries()) {
      // Until the last answer, the shop lists only B2. Four skus at the end therefore prove that a
      // reading followed the last change.
      if (place === 2) {
        gateway.answer(SKUS, {skus: ['A1', 'A2', 'A3', 'B2']});
      }
      await answers[number].answer({});
    }
    expect(store.getState().wishlistInfo.wishlistIDs?.skus).toHaveLength(4);
    expect(store.getState().generalInfo.loadingSku).toBeNull();
    expect(gateway.names().filter(name => name === SKUS)).toHaveLength(readings);
  },
);

test('the app-wide loader of a change does not wait for a card whose change is pending', async () => {
  const gateway = scriptGateway({[SKUS]: {skus: ['A2']}, [PAGE]: page});
  const store = createAppStore();
  // The addition of A1 is never answered, so its change stays pending throughout the test.
  gateway.hold(ADD);
  store.dispatch(setLoadingSku('A1'));
  store.dispatch(addWishlistProductStart('A1'));
  await untilIdle();
  gateway.answer(ADD, {});
  store.dispatch(loadingStart());
  store.dispatch(addWishlistProductStart('A2'));
  await untilIdle();
  expect(store.getState().generalInfo.loading).toBe(false);
  expect(store.getState().wishlistInfo.wishlistIDs?.skus).toEqual(['A2']);
});
