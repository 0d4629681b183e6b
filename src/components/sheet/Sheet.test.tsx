import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef, type ComponentType, type ReactNode, type Ref, useImperativeHandle, useState} from 'react';
import {TouchableOpacity} from 'react-native';

import {LightTheme} from '@/testing/LightTheme';
import {Text} from '@/theme/Text';

import {Sheet, type SheetHandle} from './Sheet';
import {SheetLayer} from './SheetLayer';

interface LibrarySheetProps {
  ref?: Ref<{present: () => void; dismiss: () => void}>;
  children: ReactNode;
  footerComponent?: ComponentType;
  onAnimate: (from: number, to: number) => void;
  onDismiss: () => void;
}

function MockLibrarySheet({ref, children, footerComponent: Footer, onAnimate, onDismiss}: LibrarySheetProps) {
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(ref, () => ({
    present: () => {
      setIsOpen(true);
      onAnimate(-1, 0);
    },
    dismiss: () => {
      setIsOpen(false);
      onDismiss();
    },
  }));
  return isOpen ? (
    <>
      {children}
      {Footer && <Footer />}
    </>
  ) : null;
}

const mockPassThrough = ({children}: {children: ReactNode}) => children;
jest.mock('@gorhom/bottom-sheet', () => ({
  BottomSheetModal: (props: LibrarySheetProps) => <MockLibrarySheet {...props} />,
  BottomSheetModalProvider: mockPassThrough,
  BottomSheetView: mockPassThrough,
  BottomSheetFooter: mockPassThrough,
}));
jest.mock('./SheetContent', () => ({SheetContent: mockPassThrough}));

function Counter() {
  const [presses, setPresses] = useState(0);
  return (
    <TouchableOpacity testID="counter" onPress={() => setPresses(presses + 1)}>
      <Text>{`${presses} presses`}</Text>
    </TouchableOpacity>
  );
}

const sheet = createRef<SheetHandle>();
const reportDismissal = jest.fn();

const shopWith = (total: string) => (
  <LightTheme>
    <Sheet
      ref={sheet}
      onDismiss={reportDismissal}
      footer={
        <>
          <Counter />
          <Text>{total}</Text>
        </>
      }
    >
      <Text>Livrare</Text>
    </Sheet>
    <SheetLayer />
  </LightTheme>
);

/** Waits for the lazily loaded code of the first sheet. */
const untilRead = () => act(async () => new Promise(resolve => setTimeout(resolve, 50)));

beforeEach(() => jest.clearAllMocks());

test('a sheet that is dismissed before its code has come stays closed', async () => {
  render(shopWith('10 lei'));
  act(() => sheet.current?.present());
  act(() => sheet.current?.dismiss());
  await untilRead();
  expect(screen.queryByText('Livrare')).toBeNull();
  expect(reportDismissal).toHaveBeenCalledTimes(1);
});

test('opens, and keeps the state of its footer while that is drawn again', async () => {
  render(shopWith('10 lei'));
  act(() => sheet.current?.present());
  await untilRead();
  expect(screen.getByText('Livrare')).toBeTruthy();

  fireEvent.press(screen.getByTestId('counter'));
  screen.rerender(shopWith('20 lei'));
  expect(screen.getByText('1 presses')).toBeTruthy();
  expect(screen.getByText('20 lei')).toBeTruthy();

  act(() => sheet.current?.dismiss());
  expect(screen.queryByText('Livrare')).toBeNull();
  expect(reportDismissal).toHaveBeenCalledTimes(1);
});
