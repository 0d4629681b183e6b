import {act, renderHook, waitFor} from '@testing-library/react-native';

import {deviceStorage} from '@/platform/storage';

import {darkThemeStyles, themeStyles} from './palettes';
import {ThemeContextProvider} from './ThemeContextProvider';
import {useTheme} from './useTheme';

const start = async () => {
  const {result} = renderHook(useTheme, {wrapper: ThemeContextProvider});
  // Nothing is rendered before the stored theme has been read.
  expect(result.current).toBeNull();
  await waitFor(() => expect(result.current).not.toBeNull());
  return result;
};

const stored = () => deviceStorage.getItem('THEME_STATE');

test('the choice of an appearance outlives the app, until the system is followed again', async () => {
  const firstRun = await start();
  expect(firstRun.current).toMatchObject({isSystemTheme: true, colors: themeStyles});

  await act(async () => firstRun.current.setColorTheme('dark'));
  expect(firstRun.current).toMatchObject({isSystemTheme: false, isDark: true, colors: darkThemeStyles});
  expect(await stored()).toBe('dark');

  const secondRun = await start();
  expect(secondRun.current.isDark).toBe(true);
  await act(async () => secondRun.current.setColorTheme(undefined));
  expect(secondRun.current).toMatchObject({isSystemTheme: true, isDark: false});
  expect(await stored()).toBeNull();
});

test('a choice that cannot be read leaves the app usable', async () => {
  jest.spyOn(deviceStorage, 'getItem').mockRejectedValueOnce(new Error('full'));
  expect((await start()).current.isSystemTheme).toBe(true);
});
