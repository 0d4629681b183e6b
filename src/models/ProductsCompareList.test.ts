/*
 * Checks how compared products become a table and how sparse records are filled up. The first test
 * covers groups, labels and columns, the others the defaults and empty input.
 */
import type {ComparedProduct} from './catalogue';
import {ProductsCompareList} from './ProductsCompareList';

/**
 * The value joins label and order, so "A9" shows which product a cell came from.
 */
const attribute = (label: string, order: number) => ({label, order, value: `${label}${order}`});
const product = (...groups: ComparedProduct['info']['groups']) => ({info: {groups}});

test("the table has the first product's groups, and every product's labels by their order", () => {
  const list = new ProductsCompareList([
    product(
      {name: 'Display', order: 2, attributes: [attribute('A', 2), attribute('B', 1)]},
      {name: 'Baterie', order: 1, attributes: [attribute('D', 1)]},
    ),
    product({name: 'Display', order: 2, attributes: [attribute('A', 9), attribute('C', 0)]}),
  ]);
  // Label A keeps order 2 from the first product, so C (0), B (1), A (2) is the sequence. The
  // second product has no "Baterie" and still gets an empty column.
  expect(list.getSections()).toEqual([
    {
      name: 'Display',
      order: 2,
      labels: ['C', 'B', 'A'],
      attributes: [
        {A: 'A2', B: 'B1'},
        {A: 'A9', C: 'C0'},
      ],
    },
    {name: 'Baterie', order: 1, labels: ['D'], attributes: [{D: 'D1'}, {}]},
  ]);
});

test('a product lacks no field', () => {
  const [first] = new ProductsCompareList([{name: 'TV', stock_status: 0}]).productsList;
  expect(first).toMatchObject({name: 'TV', sku: '', stock_status: null, price: null, product_links: []});
  // The 41 fields of `Product` and `info`, which is present even when undefined.
  expect(Object.keys(first)).toHaveLength(42);
});

test('nothing to compare gives no table', () =>
  expect(new ProductsCompareList([]).getSections()).toEqual([]));
