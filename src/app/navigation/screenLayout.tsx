import type {NativeStackNavigationOptions} from '@react-navigation/native-stack';
import type {ReactElement} from 'react';

import {ScreenMotion} from '@/platform/screenMotion';

import {ErrorBoundary} from '../failures/ErrorBoundary';
import {ScreenFailure} from '../failures/ScreenFailure';

interface ScreenLayoutProps {
  route: {name: string};
  options: NativeStackNavigationOptions;
  children: ReactElement;
}

/** Wraps each screen of the stacks. */
export const screenLayout = ({route, options, children}: ScreenLayoutProps) => (
  <ScreenMotion options={options}>
    <ErrorBoundary place={route.name} renderFailure={retry => <ScreenFailure onRetry={retry} />}>
      {children}
    </ErrorBoundary>
  </ScreenMotion>
);
