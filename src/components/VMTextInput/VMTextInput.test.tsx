/*
 * Checks the text field of the forms through what it renders: the border colour, the error line,
 * the delayed focus and the country prefix of phone mode. The cases build their element with
 * `field`, which adds the theme and a fixed test ID, so that a rerender can pass new props to the
 * same mounted field. Fake timers are switched on only where the focus delay is measured.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {type ComponentProps, createRef} from 'react';
import {StyleSheet} from 'react-native';

import {LightTheme} from '@/testing/LightTheme';
import {themeStyles} from '@/theme/palettes';
import type {TextInput} from '@/theme/TextInput';

import {VMTextInput} from './VMTextInput';

// Stands in for the modal by rendering its children in place while it is visible, and nothing
// otherwise.
jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: React.ReactNode}) =>
    visible ? children : null,
}));

const field = (props: ComponentProps<typeof VMTextInput>) => (
  <LightTheme>
    <VMTextInput testID="field" {...props} />
  </LightTheme>
);

/**
 * The border may belong to a wrapper and not to the input itself, so this climbs from the input to
 * the nearest ancestor whose flattened style has a border colour. If it gets past the root without
 * finding one, the result is undefined.
 */
function borderColor() {
  let view: ReturnType<typeof screen.getByTestId> | null = screen.getByTestId('field');
  while (view && !StyleSheet.flatten(view.props.style)?.borderColor) {
    view = view.parent;
  }
  return StyleSheet.flatten(view?.props.style)?.borderColor;
}

test('the border shows the focus over the error, and the error again afterwards', () => {
  render(field({hasError: true, errorMessage: 'Camp obligatoriu'}));
  expect(screen.getByTestId('InputError')).toHaveTextContent('Camp obligatoriu');
  expect(borderColor()).toBe(themeStyles.primaryColor);
  // `hasError` stays true throughout, so the change of colour here comes from the focus alone.
  fireEvent(screen.getByTestId('field'), 'focus');
  expect(borderColor()).toBe(themeStyles.secondaryColor);
  fireEvent(screen.getByTestId('field'), 'blur');
  expect(borderColor()).toBe(themeStyles.primaryColor);
});

// Neither the flag nor the message is enough alone to show the line, while `displayErrorAlways`
// shows it even without a message.
test.each([
  [{hasError: true}, false],
  [{errorMessage: 'Camp obligatoriu'}, false],
  [{displayErrorAlways: true}, true],
])('%j shows an error line: %s', (props, isShown) => {
  render(field(props));
  expect(screen.queryByTestId('InputError') !== null).toBe(isShown);
});

test('`autoFocus` sets the focus after a moment, unless the caller passes a ref', () => {
  jest.useFakeTimers();
  const input = createRef<TextInput>();
  render(field({autoFocus: true, ref: input}));
  // The mock of `focus` is shared by all inputs.
  const {focus} = input.current!;
  act(() => jest.runAllTimers());
  expect(focus).not.toHaveBeenCalled();

  // The first field stays mounted, but its timers have all run, so a call counted from here on
  // belongs to this second field.
  render(field({autoFocus: true}));
  // The delay is 150 ms: after 149 nothing may have happened, and one more millisecond sets the
  // focus.
  act(() => jest.advanceTimersByTime(149));
  expect(focus).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(focus).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

describe('phone mode', () => {
  const germany = {code: 'DE', name: 'Germania', phone_prefix: '+49', active: true};

  test('selects Romania at first and reports it once; later props replace it', () => {
    const onSelectedCountry = jest.fn();
    const {rerender} = render(field({isPhoneNumber: true, onSelectedCountry}));
    expect(screen.getByTestId('phonePrefix')).toHaveTextContent('🇷🇴+40|');
    // Only `value` differs from the first render, so the listener must not hear of the default
    // country again.
    rerender(field({isPhoneNumber: true, onSelectedCountry, value: '722'}));
    expect(onSelectedCountry).toHaveBeenCalledTimes(1);
    expect(onSelectedCountry).toHaveBeenCalledWith(expect.objectContaining({code: 'RO'}));

    // The three country props go from empty to German values, which replaces the Romanian
    // selection that the field made itself.
    rerender(
      field({
        isPhoneNumber: true,
        onSelectedCountry,
        currentSelectedCountry: germany,
        phonePrefix: '+49',
        countryCode: 'DE',
      }),
    );
    expect(screen.getByTestId('phonePrefix')).toHaveTextContent('🇩🇪+49|');
  });

  test('keeps a prefix that the caller gave, and cannot be pressed without a listener', () => {
    render(field({isPhoneNumber: true, phonePrefix: '+49', countryCode: 'DE'}));
    expect(screen.getByTestId('phonePrefix')).toHaveTextContent('🇩🇪+49|');
    expect(screen.getByTestId('phonePrefix')).toBeDisabled();
  });
});
