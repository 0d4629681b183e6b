/*
 * Checks that `useSheetPresence` remembers calls which come at a moment when the library would
 * ignore them. No sheet is rendered: the tests call the hook's animation and dismissal handlers
 * themselves, in the order in which a sheet would, and count what reaches the mocked library. Each
 * step runs in `act`, so that the state is current when it is read.
 */
import type {BottomSheetModal} from '@gorhom/bottom-sheet';
import {act, renderHook} from '@testing-library/react-native';
import {createRef} from 'react';

import {useSheetPresence, type SheetHandle} from './useSheetPresence';

/** Mocks the library's sheet, which ignores calls before it starts to open and while it closes. */
function setUp() {
  const handle = createRef<SheetHandle>();
  const onDismiss = jest.fn();
  const {result} = renderHook(() => useSheetPresence(handle, onDismiss));
  const library = {present: jest.fn(), dismiss: jest.fn()};
  // Has to be set before the first call, because the hook uses `?.` and would silently skip a
  // library sheet that is null.
  result.current.librarySheet.current = library as unknown as BottomSheetModal;
  return {
    library,
    onDismiss,
    sheet: handle.current!,
    // A function, because `result.current` is replaced with each render and a copied value would
    // stay at false.
    isPresented: () => result.current.isPresented,
    beginToOpen: () => act(() => result.current.handleAnimate(-1, 0)),
    beginToClose: () => act(() => result.current.handleAnimate(0, -1)),
    finishClosing: () => act(() => result.current.handleDismiss()),
  };
}

test('a sheet dismissed before it could open does not stay open', () => {
  const {sheet, library, beginToOpen, finishClosing, isPresented, onDismiss} = setUp();
  act(() => {
    sheet.present();
    sheet.dismiss();
  });
  // The stage is still "opening", so `dismiss()` has only recorded the wish. The start of the
  // animation makes it "open" and passes the call on.
  expect(library.dismiss).not.toHaveBeenCalled();
  beginToOpen();
  expect(library.dismiss).toHaveBeenCalledTimes(1);
  finishClosing();
  expect(isPresented()).toBe(false);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('a sheet presented while it closes opens again', () => {
  const {sheet, library, beginToOpen, beginToClose, finishClosing, isPresented} = setUp();
  act(() => sheet.present());
  beginToOpen();
  beginToClose(); // pulled down by the shopper
  act(() => sheet.present());
  // The second `present()` came in the stage "closing", so it isn't passed on until the closing
  // has finished.
  expect(library.present).toHaveBeenCalledTimes(1);
  finishClosing();
  expect(library.present).toHaveBeenCalledTimes(2);
  expect(isPresented()).toBe(true);

  // A second round shows that the reopening was used up: closing now ends in "closed" without a
  // third `present`.
  beginToOpen();
  beginToClose();
  finishClosing();
  expect(isPresented()).toBe(false);
  expect(library.present).toHaveBeenCalledTimes(2);
});
