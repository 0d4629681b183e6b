/*
 * Renders a screen that reports something open above it, navigates to another screen, and checks
 * that the blur calls the close callback exactly once.
 */
import {act} from '@testing-library/react-native';

import {navigationRef} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {renderScreen} from '@/testing/renderScreen';
import {untilIdle} from '@/testing/scriptedGateway';

import {useCloseOnBack} from './useCloseOnBack';

test('what is open above a screen closes when another screen opens', async () => {
  const close = jest.fn();
  function ScreenWithSheet() {
    useCloseOnBack(true, close);
    return null;
  }
  renderScreen(ScreenWithSheet, {otherScreens: {[ScreenRoutes.BrandsScreen]: () => null}});
  await act(untilIdle);
  // Without this check, a call made on mounting could account for the single call expected below.
  expect(close).not.toHaveBeenCalled();

  await act(async () => {
    navigationRef.navigate(ScreenRoutes.BrandsScreen);
    await untilIdle();
  });
  expect(close).toHaveBeenCalledTimes(1);
});
