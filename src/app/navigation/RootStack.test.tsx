import {NavigationContainer} from '@react-navigation/native';
import {render} from '@testing-library/react-native';

import {ScreenRoutes} from '@/navigation/routes';

import {RootStack} from './RootStack';
import {screenLayout} from './screenLayout';

jest.mock('./screenLayout', () => ({screenLayout: jest.fn(() => null)}));

test('above the tabs, too, a listing takes the place of its category without a transition', () => {
  const listing = {name: ScreenRoutes.Products, params: {withoutOpenTransition: true}};
  render(
    <NavigationContainer initialState={{routes: [{name: ScreenRoutes.Tab}, listing]}}>
      <RootStack />
    </NavigationContainer>,
  );
  const animations = jest
    .mocked(screenLayout)
    .mock.calls.map(([{route, options}]) => [route.name, options.animation]);
  expect(animations).toContainEqual([ScreenRoutes.Products, 'none']);
});
