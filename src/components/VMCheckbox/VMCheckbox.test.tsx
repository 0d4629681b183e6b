/*
 * Checks VMCheckbox in both of its forms: as a control of its own, and as a passive picture inside
 * a pressable row. One mock is shared by both boxes, so the count of one call also proves that the
 * disabled one stayed silent.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Pressable, View} from 'react-native';

import {VMCheckbox} from './VMCheckbox';

test('has the role, name and state of a checkbox or a radio button, and can be disabled', () => {
  const onPress = jest.fn();
  render(
    <View>
      <VMCheckbox checked accessibilityLabel="Termeni" onPress={onPress} />
      <VMCheckbox isRound accessibilityLabel="Brasov" disabled onPress={onPress} />
    </View>,
  );
  const terms = screen.getByRole('checkbox', {name: 'Termeni', checked: true});
  const city = screen.getByRole('radio', {name: 'Brasov', checked: false, disabled: true});
  fireEvent.press(city);
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.press(terms);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('without a handler it is no button: the row around it handles the press', () => {
  const chooseRow = jest.fn();
  render(
    <Pressable onPress={chooseRow}>
      <VMCheckbox />
    </Pressable>,
  );
  // Without a handler the box is hidden from accessibility, and queries may skip such elements
  // unless told otherwise. The press then bubbles up to the row.
  fireEvent.press(screen.getByTestId('checkbox', {includeHiddenElements: true}));
  expect(chooseRow).toHaveBeenCalledTimes(1);
});
