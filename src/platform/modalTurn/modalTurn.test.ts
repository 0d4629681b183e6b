/*
 * Checks the queue of modals with three owners in a row: a sheet outside React, then two hooks.
 */
import {act, renderHook} from '@testing-library/react-native';

import {takeModalTurn, useModalTurn} from '.';

jest.unmock('@/platform/modalTurn');

test('on an iPhone a modal waits until what covers the app has closed', () => {
  jest.useFakeTimers();
  const closeConsentSheet = takeModalTurn({});
  const offer = renderHook(useModalTurn, {initialProps: true});
  const notice = renderHook(useModalTurn, {initialProps: true});
  const shown = () => [offer.result.current, notice.result.current];
  expect(shown()).toEqual([false, false]);

  closeConsentSheet();
  // Closing alone frees nothing; the turn ends when the timer for the fade-out has run.
  expect(shown()).toEqual([false, false]);
  act(() => jest.runAllTimers());
  expect(shown()).toEqual([true, false]);

  // Unmounting gives the turn back through the effect's cleanup, after the same delay.
  offer.unmount();
  act(() => jest.runAllTimers());
  expect(notice.result.current).toBe(true);
});
