/*
 * Renders a sheet, presses a counter in its footer, then renders the sheet again with another
 * total. The assertions ask for both the old count and the new total.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {useState, type ComponentType} from 'react';
import {TouchableOpacity} from 'react-native';

import {LightTheme} from '@/testing/LightTheme';
import {Text} from '@/theme/Text';

import {BottomModal} from './BottomModal';

jest.mock('@gorhom/bottom-sheet', () => ({
  BottomSheetFooter: ({children}: {children: React.ReactNode}) => children,
}));
jest.mock('@/components/sheet/Sheet', () => ({
  Sheet: ({footerComponent: Footer}: {footerComponent?: ComponentType}) => (Footer ? <Footer /> : null),
}));

/**
 * Keeps its count in component state, so a remount would bring it back to 0. That makes a lost
 * footer visible.
 */
function Counter() {
  const [presses, setPresses] = useState(0);
  return (
    <TouchableOpacity testID="counter" onPress={() => setPresses(presses + 1)}>
      <Text>{`${presses} presses`}</Text>
    </TouchableOpacity>
  );
}

test('a footer keeps its state when its sheet is drawn again, and shows what is new', () => {
  const sheetWith = (total: string) => (
    <LightTheme>
      <BottomModal
        visible
        onClose={jest.fn()}
        footerComponent={
          <>
            <Counter />
            <Text>{total}</Text>
          </>
        }
      />
    </LightTheme>
  );
  render(sheetWith('10 lei'));
  // Has to come before the second render: an untouched counter reads 0 whether or not it was
  // remounted.
  fireEvent.press(screen.getByTestId('counter'));
  screen.rerender(sheetWith('20 lei'));
  expect(screen.getByText('1 presses')).toBeTruthy();
  expect(screen.getByText('20 lei')).toBeTruthy();
});
