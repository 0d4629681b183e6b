import {act, fireEvent, screen} from '@testing-library/react-native';

import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {CompareScreen} from './CompareScreen';

const product = (sku: string, colour?: string) => ({
  sku,
  name: sku,
  info: {
    groups: [
      {
        name: 'General',
        order: 1,
        attributes: [
          {label: 'Tip', value: 'TV', order: 2},
          {label: 'Culoare', value: colour ?? null, order: 1},
        ],
      },
    ],
  },
});
const compared = (...skus: string[]) =>
  `GET catalog/product/compare/?${skus.map(sku => `sku=${encodeURIComponent(sku)}`).join('&')}`;
const remove = (index: number) =>
  fireEvent.press(screen.getAllByTestId('ProductsListing/RemoveFromCompare')[index]);

test('a removed product is gone at once and does not come back with a late answer', async () => {
  const gateway = scriptGateway({
    [compared('A/1', 'B', 'C')]: {products: ['A/1', 'B', 'C'].map(sku => product(sku))},
  });
  renderScreen(CompareScreen, {params: {skus: ['A/1', 'B', 'C']}});
  await act(untilIdle);
  expect(screen.getAllByText('-')).toHaveLength(3);

  const late = gateway.hold(compared('A/1', 'C'));
  remove(1);
  expect(screen.queryByText('B')).toBeNull();
  gateway.fail(compared('C'), 400, {message: 'Alege doua produse'});
  remove(0);
  await act(() => late.answer({products: [product('A/1', 'alb'), product('C')]}));
  await act(untilIdle);
  expect(screen.queryByText('A/1')).toBeNull();
  expect(screen.getByText(/^Ai un singur produs/)).toBeTruthy();
});

test('several products can be compared again after a fault of the shop', async () => {
  const gateway = scriptGateway();
  gateway.fail(compared('A', 'B'), 500);
  renderScreen(CompareScreen, {params: {skus: ['A', 'B']}});
  await act(untilIdle);
  expect(screen.queryByText(/^Ai un singur produs/)).toBeNull();
  gateway.answer(compared('A', 'B'), {products: [product('A', 'alb'), product('B')]});
  fireEvent.press(screen.getByTestId('LoadFailure/Retry'));
  await act(untilIdle);
  expect(screen.getByText('alb')).toBeTruthy();
});

test('products that the backend has chosen can not be removed; a lost connection has a way on', async () => {
  const gateway = scriptGateway();
  gateway.fail('GET catalog/product/compare/A');
  renderScreen(CompareScreen, {params: {productSKU: 'A'}});
  await act(untilIdle);
  gateway.answer('GET catalog/product/compare/A', {products: [product('A', 'alb'), product('B')]});
  fireEvent.press(screen.getByTestId('LoadFailure/Retry'));
  await act(untilIdle);
  expect(screen.getByText('alb')).toBeTruthy();
  expect(screen.queryByTestId('ProductsListing/RemoveFromCompare')).toBeNull();
});
