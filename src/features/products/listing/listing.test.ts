/*
 * Checks how a listing's card derives its price, its open-box state and its disabled state from a
 * product, and how grid cells are padded. Both tests are tables, so a new case is one more row.
 */
import {gridCellPadding} from '@/features/products/gridCellPadding';
import type {ProductListItem} from '@/models/catalogue';

import {listedProductInputs} from './listedProductInputs';

const product = (fields: Partial<ProductListItem>) =>
  ({
    price: 900,
    lowest_price: 500,
    stock_status: 1,
    pickup_is_in_stock: 0,
    resealed_count: 0,
    ...fields,
  }) as ProductListItem;

// `toMatchObject` compares just the fields that a row names, so the row on display leaves the
// price open. In the last row `lowest_price` is 0, which is falsy, so the card falls back to the
// normal price of 900 although `resealed` is true.
test.each([
  ['in stock', {}, false, {disabled: false, resealed: false, sellingPrice: 900}],
  ['sold out', {stock_status: 0}, false, {disabled: true, resealed: false, sellingPrice: 900}],
  [
    'sold out but on display',
    {stock_status: 0, pickup_is_in_stock: 1},
    false,
    {disabled: false, resealed: false},
  ],
  [
    'sold out with resealed units',
    {stock_status: 0, resealed_count: 2},
    false,
    {disabled: false, resealed: true, sellingPrice: 500},
  ],
  [
    'resealed units alone wanted',
    {resealed_count: 2},
    true,
    {disabled: false, resealed: true, sellingPrice: 500},
  ],
  [
    'resealed units wanted, none there',
    {lowest_price: 0},
    true,
    {disabled: true, resealed: true, sellingPrice: 900},
  ],
] as const)('card of a product that is %s', (_, fields, isResealedFilterApplied, inputs) => {
  expect(listedProductInputs(product(fields), isResealedFilterApplied)).toMatchObject(inputs);
});

// For three columns a cell is 390 / 3 = 130 wide. The first card must start at 15, the last must
// end at 390 - 15 = 375, and the right padding of one cell plus the left padding of the next must
// make 10.
test.each([1, 2, 3])('%i columns of cards are equally wide, 15 from the sides and 10 apart', columns => {
  const cellWidth = 390 / columns;
  const cards = Array.from({length: columns}, (_, column) => {
    const {paddingLeft, paddingRight} = gridCellPadding(column, columns);
    return {left: column * cellWidth + paddingLeft, right: (column + 1) * cellWidth - paddingRight};
  });
  expect(cards[0].left).toBeCloseTo(15);
  expect(cards[columns - 1].right).toBeCloseTo(375);
  cards.slice(1).forEach((card, index) => expect(card.left - cards[index].right).toBeCloseTo(10));
});
