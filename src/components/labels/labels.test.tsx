import {render} from '@testing-library/react-native';
import {StyleSheet} from 'react-native';
import type {ReactTestRendererJSON} from 'react-test-renderer';

import {themeStyles} from '@/theme/palettes';

import {generateOrderStatusStyle} from './orderStatus';
import {generateStarList} from './StarList';
import {generateStockIcon, generateStockLabel, generateStockStyle} from './stock';

test.each([
  [0, 0],
  [0.4, 0],
  [2.5, 3],
  [4.49, 4],
  [4.5, 5],
  [7, 5],
])('a rating of %p colours %p stars', (rating, coloured) => {
  const icons = render(generateStarList(rating)).toJSON() as unknown as ReactTestRendererJSON[];
  const colors = icons.flatMap(({props, children}) =>
    [...String(children?.[0] ?? '')].map(() => StyleSheet.flatten(props.style).color),
  );
  expect(colors).toHaveLength(5);
  expect(colors.filter(color => color === themeStyles.starsColor)).toHaveLength(coloured);
});

test('a pre-order keeps its colour when it shows its release day', () => {
  expect(generateStockStyle(3, 0, '2025-11-05 00:00:00')).toEqual({
    status: 'din 05.11.2025',
    color: themeStyles.preorderDateOrange,
  });
});

test('the icon takes the colour of the stock text; an unknown stock is blue, a resealed product has none', () => {
  const colorOf = (...stock: Parameters<typeof generateStockIcon>) =>
    generateStockIcon(...stock)?.props.color;
  expect(colorOf(0, 'a', 1)).toBe(generateStockStyle(0, 1).color);
  expect(colorOf(1)).toBe(themeStyles.inStock);
  expect(colorOf(7)).toBe(themeStyles.blue);
  expect(generateStockStyle(7).color).toBe(themeStyles.disabledColor);
  expect(colorOf(1, 'a', 1, true)).toBeUndefined();
  expect(generateStockLabel('in curand').color).toBeUndefined();
});

test.each([
  ['Comanda confirmata', '#36BF33'],
  ['Comanda anulata', '#BC003B'],
  ['Comanda inregistrata', '#4C9AFF'],
  [0, '#4C9AFF'],
  [1, '#FE724C'],
  [2, '#36BF33'],
  [3, '#BC003B'],
])('the status %p is drawn in %s', (status, color) => expect(generateOrderStatusStyle(status)).toBe(color));
