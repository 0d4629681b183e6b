/*
 * Tests which blocks of recommendations appear, in which order, and what a tap on a card or a
 * heart does. The store is filled through its own actions and a scripted answer before the
 * component is rendered, so the tests cover the selectors as well.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';

import {navigationRef} from '@/navigation/navigate';
import {addToHistoryStart} from '@/state/history/actions';
import {getOtherProductsStart} from '@/state/product/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {VMRelatedProducts} from './VMRelatedProducts';

jest.setTimeout(20_000);

const item = (sku: string) => ({sku, name: `Produs ${sku}`, price: 10, regular_price: 10, stock_status: 1});
/**
 * Renders nothing: the product and login routes only have to exist as targets for navigation.
 */
const Other = () => null;

/**
 * The skus in `viewed` become the history. `props` is spread last and can override the defaults.
 */
async function openProducts(viewed: string[], props: Partial<Parameters<typeof VMRelatedProducts>[0]> = {}) {
  scriptGateway({
    'GET v2/recommendations/A1': {
      data: {
        cross_sell_tabs: [{title: 'Huse', products: [item('H')]}],
        up_sell: [item('U1'), item('U2')],
        also_bought: [item('B')],
        bought_together: [item('T')],
      },
    },
  });
  const store = createAppStore();
  store.dispatch(getOtherProductsStart('A1'));
  viewed.forEach(sku => store.dispatch(addToHistoryStart({sku, name: `Vazut ${sku}`, image: ''})));
  // Lets the recommendations arrive in the store first, since the component only reads them and
  // doesn't request them.
  await act(untilIdle);
  renderScreen(
    () => <VMRelatedProducts productSKU="A1" prepayProduct={false} compare={() => undefined} {...props} />,
    {name: 'Related', store, otherScreens: {ProductScreen: Other, LoginScreen: Other}},
  );
  await act(untilIdle);
}

const titles = () => screen.getAllByRole('header').map(({props}) => props.children);

afterEach(() => jest.restoreAllMocks());

test('the blocks keep their order; the product of the page is not among the viewed ones', async () => {
  // The fields are listed in another order than the expected titles, which shows that the list
  // only selects blocks.
  await openProducts(['A1', 'V'], {visibleFields: ['history', 'upSell', 'crossSell']});
  expect(titles()).toEqual(['Accesorii', 'Produse similare', 'Vizitate recent']);
  screen.getByText('Vazut V');
  expect(screen.queryByText('Vazut A1')).toBeNull();
});

test('a top-up shows only similar products, and no history that consists of itself', async () => {
  // No visibleFields are given, so prepayProduct alone hides the accessories and both bought
  // lists. A history of one product stays below the limit for its block.
  await openProducts(['A1'], {prepayProduct: true});
  expect(titles()).toEqual(['Produse similare']);
});

test('two quick taps open one product', async () => {
  await openProducts([], {visibleFields: ['upSell']});
  // Both cards are looked up before the first press, so the second tap can still reach its card
  // after the product has been opened.
  const cards = ['U1', 'U2'].map(sku => screen.getByText(`Produs ${sku}`));
  cards.forEach(card => fireEvent.press(card));
  await act(untilIdle);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({productSKU: 'U1'});
});

test('a guest who taps a heart is asked to sign in', async () => {
  await openProducts([], {visibleFields: ['upSell']});
  fireEvent.press(screen.getAllByTestId('ProductsListing/Favorite')[0]);
  expect(screen.getByTestId('GeneralMessage').children.join('')).toMatch(/Trebuie sa fii autentificat/);
});
