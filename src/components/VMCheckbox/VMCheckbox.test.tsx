import {fireEvent, render, screen} from '@testing-library/react-native';
import {Pressable, View} from 'react-native';

import {VMCheckbox} from './VMCheckbox';

test('says what it is and whether it is chosen', () => {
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

test('leaves the press to the row that it stands in when it has no handler', () => {
  const chooseRow = jest.fn();
  render(
    <Pressable onPress={chooseRow}>
      <VMCheckbox />
    </Pressable>,
  );
  fireEvent.press(screen.getByTestId('checkbox', {includeHiddenElements: true}));
  expect(chooseRow).toHaveBeenCalledTimes(1);
});
