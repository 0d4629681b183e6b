/*
 * Checks the version comparison by a table, then the pop-up from the mocked store version to the
 * stored refusal. The installed version is fixed at 1.0.0, so the store version alone decides
 * between a recommended and a forced update. Refusals are stored by version, and the pop-up tests
 * use different versions to stay independent of each other.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';

import {findStoreVersion} from '@/features/updates/findStoreVersion';
import {navigationRef} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {deviceStorage} from '@/platform/storage';
import {LightTheme} from '@/testing/LightTheme';
import {renderScreen} from '@/testing/renderScreen';
import {untilIdle} from '@/testing/scriptedGateway';

import {UpdateApp} from './UpdateApp';
import {updateKind} from './updateKind';

jest.mock('@/features/updates/findStoreVersion', () => ({findStoreVersion: jest.fn()}));
jest.mock('@/platform/deviceInfo', () => ({deviceInfo: {appVersion: '1.0.0', isTablet: false}}));

// "3.9.0" against "3.10.0" guards against plain string order, where "9" comes after "10". Patch
// numbers don't count, and with equal majors a missing minor on either side gives no update.
test.each([
  ['3.9.0', '3.10.0', 'recommended'],
  ['9.5.0', '10.0.0', 'forced'],
  ['3.4.1', '3.4.9', undefined],
  ['3.5.0', '3.4.9', undefined],
  ['10.0.0', '9.9.0', undefined],
  ['4.1.0', '4', undefined],
  ['4', '4.1.0', undefined],
])('installed %s, in the store %s: %s', (installed, inStore, kind) =>
  expect(updateKind(installed, inStore)).toBe(kind),
);

describe('the pop-up', () => {
  const title = 'Actualizeaza-ti aplicatia';

  async function openApp(storeVersion: string) {
    jest.mocked(findStoreVersion).mockResolvedValue(storeVersion);
    const app = render(
      <LightTheme>
        <UpdateApp />
      </LightTheme>,
    );
    // Lets the pending promises for the store version and the stored refusal settle, so that their
    // state updates are done before a test looks at the screen.
    await act(async () => undefined);
    return app;
  }

  test('a refused version is not offered again, the next one is', async () => {
    const first = await openApp('1.1.0');
    await act(async () => fireEvent.press(screen.getByText('Nu acum')));
    expect(screen.queryByText(title)).toBeNull();
    expect(await deviceStorage.getItem('seen1.1.0update')).toBe('true');
    first.unmount();

    // Mounting anew drops the component's state, so only the stored refusal can keep the pop-up
    // closed.
    const second = await openApp('1.1.0');
    expect(screen.queryByText(title)).toBeNull();
    second.unmount();

    await openApp('1.2.0');
    expect(screen.getAllByText(title)).toHaveLength(2);
  });

  test('a notification that opens another screen does not refuse the update', async () => {
    jest.mocked(findStoreVersion).mockResolvedValue('1.3.0');
    renderScreen(UpdateApp, {otherScreens: {[ScreenRoutes.BrandsScreen]: () => null}});
    await act(untilIdle);
    await act(async () => {
      navigationRef.navigate(ScreenRoutes.BrandsScreen);
      await untilIdle();
    });
    // The opened screen may cover home, so hidden elements are searched too.
    expect(screen.getAllByText(title, {includeHiddenElements: true})).toHaveLength(2);
    expect(await deviceStorage.getItem('seen1.3.0update')).toBeNull();
  });

  test('a forced update can not be refused', async () => {
    await openApp('2.0.0');
    expect(screen.queryByText('Nu acum')).toBeNull();
    expect(screen.queryByTestId('PopUp/Backdrop')).toBeNull();
    // React Native calls a modal's `onRequestClose` for Android's back button, which must not
    // close a forced update either.
    await act(async () => screen.UNSAFE_getByProps({statusBarTranslucent: true}).props.onRequestClose());
    expect(screen.getAllByText(title)).toHaveLength(2);
    expect(await deviceStorage.getItem('seen2.0.0update')).toBeNull();
  });
});
