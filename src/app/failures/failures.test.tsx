import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {fireEvent, render, screen} from '@testing-library/react-native';

import {appRestart} from '@/platform/appRestart';
import {crashReporter} from '@/platform/crashReporter';
import {LightTheme} from '@/testing/LightTheme';
import {Text} from '@/theme/Text';

import {AppFailure} from './AppFailure';
import {ErrorBoundary} from './ErrorBoundary';
import {screenLayout} from '../navigation/screenLayout';

const Stack = createNativeStackNavigator();
let fault: Error | undefined;

function Faulty() {
  if (fault) {
    throw fault;
  }
  return <Text>Produse</Text>;
}

beforeEach(() => {
  fault = new Error('labels.map is not a function');
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('an error stays in its screen, which can be tried again and left, and is reported once', () => {
  const report = jest.spyOn(crashReporter, 'captureException');
  render(
    <LightTheme>
      <NavigationContainer
        initialState={{index: 1, routes: [{name: 'HomeScreen'}, {name: 'ProductsScreen'}]}}
      >
        <Stack.Navigator screenLayout={screenLayout}>
          <Stack.Screen name="HomeScreen">{() => <Text>Acasa</Text>}</Stack.Screen>
          <Stack.Screen name="ProductsScreen" component={Faulty} />
        </Stack.Navigator>
      </NavigationContainer>
    </LightTheme>,
  );
  expect(report.mock.calls).toEqual([[fault, {place: 'ProductsScreen'}]]);

  screen.getByTestId('Header/Back');
  fault = undefined;
  fireEvent.press(screen.getByText('Reincearca'));
  screen.getByText('Produse');
});

test('an error around the screens offers to start again, without the theme that may have failed', () => {
  const restart = jest.fn();
  appRestart.onRestart(restart);
  render(
    <ErrorBoundary place="App" renderFailure={() => <AppFailure />}>
      <Faulty />
    </ErrorBoundary>,
  );
  fireEvent.press(screen.getByText('Reincearca'));
  expect(restart).toHaveBeenCalledTimes(1);
});
