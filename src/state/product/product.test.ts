/*
 * Tests the product state through a real store with a scripted gateway: actions go in, and
 * selectors read the result. The cases cover answers arriving in another order than the requests,
 * the kinds of failure, and the removal of data once no page shows the product. Held requests let
 * a test decide when a response comes.
 */
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {addProductObserver, removeProductObserverStart} from '../observers/actions';
import {
  getProductInfoStateBySku,
  getProductObserversBySku,
  getProductReviewsStateBySku,
  getUpSellStateBySku,
} from '../selectors';
import {createAppStore} from '../store';
import {getOtherProductsStart, getProductInfoStart} from './actions';

/**
 * The smallest answer that the tests need; the sku tells the products apart.
 */
const answer = (sku: string) => ({product: {sku}, breadcrumbs: [], reviews_summary: {items: []}});

afterEach(() => jest.restoreAllMocks());

test('each answer stays with the sku that it was asked for', async () => {
  const gateway = scriptGateway();
  // The slash in the sku must arrive encoded as %2F, or it would split the path.
  const first = gateway.hold('GET catalog/product/A%2F1');
  gateway.answer('GET catalog/product/B2', answer('B2'));
  const store = createAppStore();
  const entry = (sku: string) => getProductInfoStateBySku(sku)(store.getState());
  store.dispatch(getProductInfoStart('A/1'));
  await untilIdle();
  store.dispatch(getProductInfoStart('B2'));
  // A/1 is answered only after B2 has been requested. The later start has replaced the fetch for
  // A/1, so this answer is dropped.
  await first.answer(answer('A/1'));
  expect(entry('B2')).toMatchObject({product: {sku: 'B2'}, loading: false});
  expect(entry('A/1')).toEqual({loading: true, productFailed: false}); // asked for again at the next focus

  store.dispatch(getProductInfoStart('C3'));
  await untilIdle();
  // No answer has been scripted for C3, which counts as no response. The exact comparison also
  // shows that the loading flag is gone.
  expect(entry('C3')).toEqual({productFailed: true, failure: 'noAnswer'});
  gateway.fail('GET catalog/product/C3', 404);
  store.dispatch(getProductInfoStart('C3'));
  await untilIdle();
  expect(entry('C3')?.failure).toBe('notFound');
  gateway.answer('GET catalog/product/C3', answer('C3'));
  store.dispatch(getProductInfoStart('C3'));
  await untilIdle();
  // A success replaces the whole entry, so no trace of the earlier failure remains.
  expect(entry('C3')?.productFailed).toBeUndefined();
});

test("a product's data goes with the last page that shows it", async () => {
  scriptGateway({
    'GET catalog/product/A1': answer('A1'),
    'GET v2/recommendations/A1': {data: {up_sell: [{sku: 'B2'}]}},
  });
  const store = createAppStore();
  const page = {productSKU: 'A1'};
  store.dispatch(addProductObserver(page));
  // Two pages now show the same product, so the count is 2.
  store.dispatch(addProductObserver(page));
  store.dispatch(getProductInfoStart('A1'));
  store.dispatch(getOtherProductsStart('A1'));
  await untilIdle();

  store.dispatch(removeProductObserverStart(page));
  // The first removal lowers the count from 2 to 1 and clears nothing.
  expect(getProductInfoStateBySku('A1')(store.getState())?.product).toBeDefined();
  expect(getUpSellStateBySku('A1')(store.getState())).toMatchObject([{sku: 'B2'}]);

  store.dispatch(removeProductObserverStart(page));
  // One removal more than there were pages: the count must stay at 0 and not become -1, or the
  // next page would bring it only to 0.
  store.dispatch(removeProductObserverStart(page));
  expect(getProductInfoStateBySku('A1')(store.getState())).toBeUndefined();
  expect(getUpSellStateBySku('A1')(store.getState())).toBeUndefined();
  expect(getProductReviewsStateBySku('A1')(store.getState())).toBeUndefined();
  expect(getProductObserversBySku('A1')(store.getState())).toBe(0);
});

test('what answers after the last page has closed is not kept for the next visit', async () => {
  const gateway = scriptGateway();
  const product = gateway.hold('GET catalog/product/A1');
  const related = gateway.hold('GET v2/recommendations/A1');
  const store = createAppStore();
  store.dispatch(addProductObserver({productSKU: 'A1'}));
  store.dispatch(getProductInfoStart('A1'));
  store.dispatch(getOtherProductsStart('A1'));
  await untilIdle();
  // The only page closes while both requests are still held.
  store.dispatch(removeProductObserverStart({productSKU: 'A1'}));
  await product.answer(answer('A1'));
  // The related products must be dropped as well, although the action that ends their request is
  // the one that clears the product info.
  await related.answer({data: {up_sell: [{sku: 'B2'}]}});
  expect(getProductInfoStateBySku('A1')(store.getState())).toBeUndefined();
  expect(getUpSellStateBySku('A1')(store.getState())).toBeUndefined();
});
