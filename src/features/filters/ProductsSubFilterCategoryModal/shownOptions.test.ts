/*
 * Checks the order and the filtering of `shownOptions` by joining the resulting labels into one
 * string.
 */
import {shownOptions} from './shownOptions';

const options = ['Brasov', 'Cluj', 'Iasi', 'Timisoara'].map((label, index) => ({
  label,
  slug: label,
  value: index,
  count: 1,
  is_selected: label === 'Cluj' || label === 'Timisoara',
}));

// With "i", Timisoara precedes the favourite Iasi, because during a search selection alone decides
// the order. "AS" shows that case is ignored.
test.each([
  ['', undefined, 'Cluj Timisoara Brasov Iasi'],
  ['', 'Iasi', 'Iasi Cluj Timisoara Brasov'],
  ['AS', 'Iasi', 'Brasov Iasi'],
  ['i', 'Iasi', 'Timisoara Iasi'],
  ['x', 'Iasi', ''],
])('searching "%s" with the favourite %s', (searchText, favorite, expected) => {
  const labels = shownOptions(options, searchText, favorite).map(({label}) => label);
  expect(labels.join(' ')).toBe(expected);
});

test('an option that was just ticked keeps its place', () => {
  const ticked = options.map(option => ({
    ...option,
    is_selected: option.is_selected || option.label === 'Iasi',
  }));
  // Iasi is ticked in the first argument but not in the last, so it still ranks among the
  // unselected ones.
  const rows = shownOptions(ticked, '', undefined, options);
  expect(rows.map(({label}) => label).join(' ')).toBe('Cluj Timisoara Brasov Iasi');
  expect(rows[3].is_selected).toBe(true);
});
