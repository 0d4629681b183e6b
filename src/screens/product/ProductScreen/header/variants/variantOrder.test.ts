import {type VariantGroup, variantRows} from './variantOrder';

const group = (attribute_code: string, labels: string[], soldOut: string[] = []): VariantGroup => ({
  label: attribute_code,
  attribute_code,
  values: labels.map((label, id) => {
    const sku = `V${id + 1}`;
    return {id, sku, label, available: !soldOut.includes(sku)};
  }),
});

const chips = (groups: VariantGroup[], sku: string) =>
  variantRows(groups, sku).map(({values}) => values.map(value => `${value.label} ${value.sku}`));

test.each([
  ['V3', ['a V1', 'b V2', 'c V3', 'd V4']],
  ['V4', ['d V4', 'a V1', 'b V2', 'c V3']],
  ['elsewhere', ['a V1', 'b V2', 'c V3', 'd V4']],
])('the chip of %s is among the first three', (sku, row) =>
  expect(chips([group('culoare', ['a', 'b', 'c', 'd'])], sku)).toEqual([row]),
);

test('each size and each colour has one chip, which keeps the other attribute if there is such a variant', () => {
  const groups = [
    group('marime', ['S', 'S', 'M', 'M', 'L']),
    group('culoare', ['alb', 'negru', 'alb', 'negru', 'negru']),
  ];
  expect(chips(groups, 'V1')).toEqual([
    ['S V1', 'M V3', 'L V5'],
    ['alb V1', 'negru V2'],
  ]);
  expect(chips(groups, 'V4')).toEqual([
    ['S V2', 'M V4', 'L V5'],
    ['alb V3', 'negru V4'],
  ]);
});

test('a chip opens a variant that can be bought, if there is one; the current one keeps its chip', () => {
  const soldOut = ['V1', 'V3', 'V5'];
  const groups = [
    group('marime', ['S', 'S', 'M', 'M', 'L'], soldOut),
    group('culoare', ['alb', 'negru', 'alb', 'negru', 'alb'], soldOut),
  ];
  expect(chips(groups, 'V1')).toEqual([
    ['S V1', 'M V4', 'L V5'],
    ['alb V1', 'negru V2'],
  ]);
});
