/*
 * Checks the clamping of the font scale, then renders a text and a field to see that both carry
 * the scaling limits as props.
 */
import {render} from '@testing-library/react-native';
import {createRef} from 'react';

import {fontSizeMultiplier} from './fontScaling';
import {Text} from './Text';
import {TextInput} from './TextInput';

test('texts and fields keep their size, whatever the system asks for', () => {
  // 0.85 is raised to the lower bound 1, and 2 is cut to 1.1, the upper bound for iOS.
  expect([0.85, 1, 1.05, 2].map(fontSizeMultiplier)).toEqual([1, 1, 1.05, 1.1]);

  const field = createRef<TextInput>();
  const screen = render(
    <>
      <Text>Cos</Text>
      <TextInput ref={field} placeholder="Nume" />
    </>,
  );
  const expected = {allowFontScaling: false, maxFontSizeMultiplier: expect.any(Number)};
  expect(screen.getByText('Cos').props).toMatchObject(expected);
  expect(screen.getByPlaceholderText('Nume').props).toMatchObject(expected);
  // The field must still hand its ref on, so that callers can focus it.
  expect(field.current?.focus).toBeDefined();
});
