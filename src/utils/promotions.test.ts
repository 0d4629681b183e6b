import {promotionsSortingOptions} from '@/constants/sorting';
import type {PromotionProduct} from '@/models/promotions';

import {configurePromotionsSectionProducts} from './promotions';

const product = (entity_id: number, price: number, final_price: number) =>
  ({entity_id, price, final_price}) as PromotionProduct;
const products = {
  1: product(1, 100, 80),
  2: product(2, 90, 50),
  3: product(3, 60, 50),
  4: product(4, 300, 290),
};

test.each([
  ['Implicit', [4, 3, 2, 1]],
  ['Cel mai mic pret', [3, 2, 1, 4]],
  ['Cea mai mare reducere', [2, 1, 4, 3]],
])('products of a campaign section in the order "%s"', (label, ids) => {
  const sortOption = promotionsSortingOptions.find(row => row.label === label)!;
  const ordered = configurePromotionsSectionProducts({product_ids: [4, 99, '3', 2, 1]}, sortOption, products);
  expect(ordered.map(({entity_id}) => entity_id)).toEqual(ids);
});

test('equal discounts keep the campaign order, whatever the fractions of their prices', () => {
  const equalDiscounts = {1: product(1, 1.9, 0.9), 2: product(2, 2, 1), 3: product(3, 100.1, 99.1)};
  const ordered = configurePromotionsSectionProducts(
    {product_ids: [1, 2, 3]},
    {label: 'Cea mai mare reducere'},
    equalDiscounts,
  );
  expect(ordered.map(({entity_id}) => entity_id)).toEqual([1, 2, 3]);
});

test('a section without known products and an unknown order are empty', () => {
  expect(configurePromotionsSectionProducts({product_ids: [7]}, {label: 'Implicit'}, [])).toEqual([]);
  expect(configurePromotionsSectionProducts({}, {label: 'Implicit'}, products)).toEqual([]);
  expect(configurePromotionsSectionProducts({product_ids: [1]}, {label: 'Alta'}, products)).toEqual([]);
});
