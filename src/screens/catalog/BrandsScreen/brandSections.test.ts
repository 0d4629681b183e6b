/*
 * Checks the grouping of brands, the cell layout used for jumps and the lookup of a brand named by
 * a link, all on one small list of names.
 */
import {findBrand, groupBrands, layOutSections} from './brandSections';

const brands = ['Zelmer', 'apple', '3M', 'Șoim', 'Anker', '-', ''].map(name => ({
  name,
  slug: name.toLowerCase(),
  count: 1,
}));

test('brands stand under their letter, digits last; those outside the index are left out', () => {
  const sections = groupBrands(brands).map(({letter, data}) => [letter, data.map(({name}) => name)]);
  expect(sections).toEqual([
    ['A', ['Anker', 'apple']],
    ['Z', ['Zelmer']],
    ['0-9', ['3M']],
  ]);
});

// Three sections with 2, 1 and 1 rows make 4 + 3 + 3 = 10 cells, so cell 7 is the header of "0-9".
test('a jump knows where the last section begins', () => {
  const cells = layOutSections(groupBrands(brands));
  expect(cells).toHaveLength(10);
  expect(cells[7]).toEqual({index: 7, length: 50, offset: 50 + 40 + 40 + 10 + 50 + 40 + 10});
});

test.each([
  ['apple', 'apple'],
  ['#apple', 'apple'],
  ['nicio-marca', undefined],
])('the brand that a link names %s', (selectedBrand, name) =>
  expect(findBrand(brands, selectedBrand)?.name).toBe(name),
);
