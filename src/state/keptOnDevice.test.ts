import {appStorage, deviceStorage} from '@/platform/storage';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {addProductToCompareStart, deleteCompareProductStart} from './compare/actions';
import {addToHistoryStart} from './history/actions';
import {addSearchTerm, loadSearchHistory, removeTerm} from './search/actions';
import {getCompareProductsState, getHistoryState, getSearchHistory} from './selectors';
import {createAppStore} from './store';

const stored = async (key: string) => JSON.parse((await deviceStorage.getItem(key)) ?? 'null');

afterEach(() => jest.restoreAllMocks());

test('the search history keeps ten terms, the latest first, and the device holds the same list', () => {
  const store = createAppStore();
  const terms = () => getSearchHistory(store.getState()).terms;
  [...Array(11).keys()].forEach(number => store.dispatch(addSearchTerm(`t${number}`)));
  store.dispatch(addSearchTerm('t5'));
  store.dispatch(addSearchTerm('T5'));
  expect(terms()).toEqual(['T5', 't5', 't10', 't9', 't8', 't7', 't6', 't4', 't3', 't2']);

  const nextRun = createAppStore();
  nextRun.dispatch(loadSearchHistory());
  expect(getSearchHistory(nextRun.getState())).toEqual({terms: terms(), fetched: true});

  terms().forEach(term => store.dispatch(removeTerm(term)));
  expect(appStorage.getString('searchHistory')).toBeUndefined();
});

test.each(['{', '{"a":1}', '"telefon"'])('a stored search history that reads %s counts as absent', text => {
  appStorage.set('searchHistory', text);
  const store = createAppStore();
  store.dispatch(loadSearchHistory());
  expect(getSearchHistory(store.getState())).toEqual({terms: [], fetched: false});
});

test('a product viewed again keeps its place; the eleventh drops the oldest', async () => {
  const store = createAppStore();
  const view = (sku: string) => store.dispatch(addToHistoryStart({sku, name: sku, image: ''}));
  ['A', 'B', 'A', 'C', 'D', 'E', 'F', 'G', 'H', 'I', 'J', 'K'].forEach(view);
  const history = getHistoryState(store.getState());
  expect(history.map(({sku}) => sku).join('')).toBe('KJIHGFEDCB');
  expect(await stored('history')).toEqual(history);
});

test('the comparison takes what the gateway lets in and survives a restart', async () => {
  const gateway = scriptGateway({
    'GET catalog/product/compare_status/?product=A%261': {product: {sku: 'A&1', small_image: '/a.jpg'}},
  });
  const store = createAppStore();
  const compare = async (sku: string) => {
    store.dispatch(addProductToCompareStart({sku}));
    await untilIdle();
    return store.getState().compareProductsInfo;
  };
  const listed = [{sku: 'A&1', small_image: '/a.jpg'}];
  expect(await compare('A&1')).toEqual({compareProducts: listed, errorMessage: null, isLoading: false});

  const second = 'GET catalog/product/compare_status/?current=A%261&product=B2';
  gateway.fail(second, 400, {message: 'Alta categorie'});
  expect(await compare('B2')).toEqual({
    compareProducts: listed,
    errorMessage: 'Alta categorie',
    isLoading: false,
  });
  gateway.fail(second, 400, {statusCode: 404, message: 'x'});
  expect((await compare('B2')).errorMessage).toBe('Produsul nu a fost gasit');
  gateway.answer(second, '');
  expect(await compare('B2')).toMatchObject({errorMessage: null, isLoading: false});
  expect(await stored('compare')).toEqual(listed);

  store.dispatch(deleteCompareProductStart({sku: 'A&1'}));
  expect(getCompareProductsState(store.getState())).toEqual([]);
  expect(await stored('compare')).toEqual([]);
});
