import {useIsFocused} from '@react-navigation/native';
import type {NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {type ReactElement, useState} from 'react';
import {Platform} from 'react-native';

import {ScreenRoutes} from '@/navigation/routes';
import {ScreenMotion} from '@/platform/screenMotion';

import {ErrorBoundary} from '../failures/ErrorBoundary';
import {ScreenFailure} from '../failures/ScreenFailure';

interface ScreenLayoutProps {
  route: {name: string};
  options: NativeStackNavigationOptions;
  children: ReactElement;
}

/**
 * A link opens a screen above others. In browsers nothing shows those until the customer returns to them, and drawing
 * them first would hold the linked one back. On phones a swipe uncovers them.
 */
function OnceShown({children}: {children: ReactElement}) {
  const isFocused = useIsFocused();
  const [wasShown, setWasShown] = useState(isFocused || Platform.OS !== 'web');
  if (isFocused && !wasShown) {
    setWasShown(true);
  }
  return wasShown && children;
}

/** Wraps each screen of the stacks. */
export const screenLayout = ({route, options, children}: ScreenLayoutProps) => (
  <ScreenMotion options={options}>
    <ErrorBoundary place={route.name} renderFailure={retry => <ScreenFailure onRetry={retry} />}>
      {route.name === ScreenRoutes.Tab ? children : <OnceShown>{children}</OnceShown>}
    </ErrorBoundary>
  </ScreenMotion>
);
