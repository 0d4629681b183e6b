/*
 * Runs `useBrands` against a real store and a scripted gateway, with navigation mocked so that a
 * test can decide whether the screen has focus. The tests cover the sheet that opens by itself for
 * a linked brand, and answers that arrive too late to be shown.
 */
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {useBrands} from './useBrands';

const mockNavigation = {isFocused: jest.fn(() => true)};
jest.mock('@/navigation/routeParams', () => ({useAppNavigation: () => mockNavigation}));

const brands = ['Apple', 'Zelmer'].map(name => ({name, slug: name.toLowerCase(), count: 1}));
const categories = [{name: 'Telefoane', url_key: 'telefoane', count: 1}];

/**
 * Returns after the brand list has loaded and, with `selectedBrand`, after that brand's categories
 * have loaded too.
 */
async function openBrands(selectedBrand?: string) {
  const gateway = scriptGateway({
    'GET catalog/brands': brands,
    'GET catalog/brands/zelmer': {categories},
  });
  const store = createAppStore();
  const wrapper = ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>;
  const {result} = renderHook(() => useBrands(selectedBrand), {wrapper});
  await act(untilIdle);
  return {gateway, screen: result};
}

afterEach(() => jest.restoreAllMocks());

test('the brand that a link names opens with the list', async () => {
  const {screen} = await openBrands('#zelmer');
  expect(screen.current).toMatchObject({isSheetOpen: true, brand: {brandName: 'Zelmer', categories}});
});

// Apple's answer is held back while Zelmer is pressed and answered, so it arrives with an outdated
// slug. In the second half the slug still matches, and the lost focus alone keeps the sheet
// closed.
test('a slow answer opens nothing over another brand or another screen', async () => {
  const {gateway, screen} = await openBrands();
  const apple = gateway.hold('GET catalog/brands/apple');
  act(() => void screen.current.openBrand(brands[0]));
  await act(() => screen.current.openBrand(brands[1]));
  await act(() => apple.answer({categories}));
  expect(screen.current.brand?.brandName).toBe('Zelmer');

  act(() => screen.current.closeSheet());
  const late = gateway.hold('GET catalog/brands/apple');
  act(() => void screen.current.openBrand(brands[0]));
  // Once is enough, because `openBrand` asks for the focus a single time, after the answer.
  mockNavigation.isFocused.mockReturnValueOnce(false);
  await act(() => late.answer({categories}));
  expect(screen.current.isSheetOpen).toBe(false);
});
