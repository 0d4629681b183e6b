import {act} from '@testing-library/react-native';

import {navigationRef} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {getIsFlatMenu} from '@/state/selectors';
import {renderScreen} from '@/testing/renderScreen';
import {untilIdle} from '@/testing/scriptedGateway';

import {useFlatMenu} from './useFlatMenu';

function ScreenWithBar() {
  useFlatMenu();
  return null;
}
const PlainScreen = () => null;

test('the tab bar stays flat from one screen with a bar to the next', async () => {
  const store = renderScreen(ScreenWithBar, {
    otherScreens: {[ScreenRoutes.SearchScreen]: ScreenWithBar, [ScreenRoutes.BrandsScreen]: PlainScreen},
  });
  const isFlatAfter = async (move: () => void) => {
    await act(async () => {
      move();
      await untilIdle();
    });
    return getIsFlatMenu(store.getState());
  };
  expect(await isFlatAfter(() => navigationRef.navigate(ScreenRoutes.SearchScreen))).toBe(true);
  expect(await isFlatAfter(() => navigationRef.navigate(ScreenRoutes.BrandsScreen))).toBe(false);
  expect(await isFlatAfter(() => navigationRef.goBack())).toBe(true);
});
