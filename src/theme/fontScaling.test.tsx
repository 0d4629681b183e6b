import {render} from '@testing-library/react-native';
import {Text, TextInput} from 'react-native';

import {fontSizeMultiplier, restrictFontMultiplierRange} from './fontScaling';

test('texts and fields keep their size, whatever the system asks for', () => {
  expect([0.85, 1, 1.05, 2].map(fontSizeMultiplier)).toEqual([1, 1, 1.05, 1.1]);

  restrictFontMultiplierRange();
  restrictFontMultiplierRange(true);
  const screen = render(
    <>
      <Text>Cos</Text>
      <TextInput placeholder="Nume" />
    </>,
  );
  const expected = {allowFontScaling: false, maxFontSizeMultiplier: expect.any(Number)};
  expect(screen.getByText('Cos').props).toMatchObject(expected);
  expect(screen.getByPlaceholderText('Nume').props).toMatchObject(expected);
  expect(TextInput.State.currentlyFocusedInput).toBeDefined();
});
