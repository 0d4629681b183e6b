/*
 * Moves between screens that hide the tab bar and one that doesn't, reading the tab bar's state
 * from the store after each move; false means hidden.
 */
import {act} from '@testing-library/react-native';

import {navigationRef} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {getTabNavigatorState} from '@/state/selectors';
import {renderScreen} from '@/testing/renderScreen';
import {untilIdle} from '@/testing/scriptedGateway';

import {useHiddenTabBar} from './useHiddenTabBar';

function CoveringScreen() {
  useHiddenTabBar();
  return null;
}
const PlainScreen = () => null;

test('the tab bar stays hidden from one covering screen to the next, and comes back with a plain one', async () => {
  const store = renderScreen(CoveringScreen, {
    otherScreens: {
      [ScreenRoutes.SearchScreen]: CoveringScreen,
      [ScreenRoutes.BrandsScreen]: PlainScreen,
    },
  });
  // Waits until the navigation and its effects have settled, so the value returned is the final
  // state and not one passed through between blur and focus.
  const open = async (move: () => void) => {
    await act(async () => {
      move();
      await untilIdle();
    });
    return getTabNavigatorState(store.getState());
  };
  // A move that does nothing reads the state left by the first screen.
  expect(await open(() => undefined)).toBe(false);
  expect(await open(() => navigationRef.navigate(ScreenRoutes.SearchScreen))).toBe(false);
  expect(await open(() => navigationRef.navigate(ScreenRoutes.BrandsScreen))).toBe(true);
  expect(await open(() => navigationRef.goBack())).toBe(false);
});
