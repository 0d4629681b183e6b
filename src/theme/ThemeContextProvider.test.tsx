import {act, render, screen} from '@testing-library/react-native';

import {deviceStorage} from '@/platform/storage';

import {darkThemeStyles, themeStyles} from './palettes';
import {Text} from './Text';
import {ThemeContextProvider} from './ThemeContextProvider';
import {useTheme} from './useTheme';

let theme: ReturnType<typeof useTheme>;

function Screen() {
  theme = useTheme();
  return <Text>Acasa</Text>;
}

const start = async () => {
  render(
    <ThemeContextProvider>
      <Screen />
    </ThemeContextProvider>,
  );
  expect(screen.queryByText('Acasa')).toBeNull();
  await screen.findByText('Acasa');
};

const stored = () => deviceStorage.getItem('THEME_STATE');

test('the choice of an appearance outlives the app, until the system is followed again', async () => {
  await start();
  expect(theme).toMatchObject({isSystemTheme: true, colors: themeStyles});

  await act(async () => theme.setColorTheme('dark'));
  expect(theme).toMatchObject({isSystemTheme: false, isDark: true, colors: darkThemeStyles});
  expect(await stored()).toBe('dark');

  screen.unmount();
  await start();
  expect(theme.isDark).toBe(true);

  await act(async () => theme.setColorTheme(undefined));
  expect(theme).toMatchObject({isSystemTheme: true, isDark: false});
  expect(await stored()).toBeNull();
});

test('a choice that cannot be read leaves the app usable', async () => {
  jest.spyOn(deviceStorage, 'getItem').mockRejectedValueOnce(new Error('full'));
  await start();
  expect(theme.isSystemTheme).toBe(true);
});
