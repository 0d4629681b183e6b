/*
 * Renders single option rows and checks what the label looks like and when the row can be pressed.
 * `show` builds a row from a label and a group name, and `starsShown` reads the drawn stars back
 * from the tree.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';

import {LightTheme} from '@/testing/LightTheme';
import {themeStyles} from '@/theme/palettes';

import {SubFilterCategory} from './SubFilterCategory';

const option = (label: string) => ({slug: label, label, value: 1, count: 7, is_selected: false});

/**
 * `props` is spread last, so a test can override the defaults, such as the unchecked state.
 */
const show = (label: string, groupLabel: string, props?: Partial<ComponentProps<typeof SubFilterCategory>>) =>
  render(
    <LightTheme>
      <SubFilterCategory
        item={option(label)}
        selectedFilterCategory={{label: groupLabel}}
        isChecked={false}
        onPressSubFilter={jest.fn()}
        {...props}
      />
    </LightTheme>,
  );

/**
 * Finds the stars by their font size of 30, which has to match the icon size in `OptionLabel`. The
 * result has one boolean per star, true when it is coloured.
 */
const starsShown = () =>
  screen.root
    .findAll(
      ({type, props}) => (type as unknown) === 'Text' && StyleSheet.flatten(props.style)?.fontSize === 30,
    )
    .map(({props}) => StyleSheet.flatten(props.style).color === themeStyles.secondaryColor);

// The same range loses its decimals under "Pret" but not under "Capacitate", so the group decides.
// The last case is a rating label without a leading digit, which stays text.
test.each([
  ['100.50-200.99', 'Pret', '100 - 200'],
  ['100.50-200.99', 'Capacitate', '100.50-200.99'],
  ['fara recenzii', 'Rating minim', 'fara recenzii'],
])('%s of the group %s reads %s', (label, groupLabel, text) => {
  show(label, groupLabel);
  // The row hides its content from accessibility, so the query has to include hidden elements.
  expect(screen.getByText(text, {includeHiddenElements: true})).toBeTruthy();
  expect(starsShown()).toEqual([]);
});

test('a rating is drawn as stars', () => {
  show('3 stele', 'Rating minim');
  expect(starsShown()).toEqual([true, true, true, false, false]);
});

test('while the counts are on their way only a ticked option can be pressed', () => {
  const onPressSubFilter = jest.fn();
  show('Apple', 'Brand', {filterLoading: true, onPressSubFilter});
  expect(screen.queryByRole('checkbox')).toBeNull();

  // This renders a second row, and `screen` then refers to the latest render. The name "Apple (7)"
  // is the row's label together with its count.
  show('Apple', 'Brand', {filterLoading: true, isChecked: true, onPressSubFilter});
  fireEvent.press(screen.getByRole('checkbox', {name: 'Apple (7)'}));
  expect(onPressSubFilter).toHaveBeenCalledWith(expect.objectContaining({label: 'Apple'}));
});
