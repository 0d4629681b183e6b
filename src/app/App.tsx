import 'dayjs/locale/ro';

import dayjs from 'dayjs';
import {useEffect, useState} from 'react';
import {StatusBar} from 'react-native';

import {ToastHost} from '@/components/Toast/ToastHost';
import {InitFootPrintsAI} from '@/features/ads/InitFootPrintsAI';
import {applyConsentsAgain} from '@/features/consent/serviceConsents';
import {appRestart} from '@/platform/appRestart';
import {ConsentSheetHost} from '@/platform/consent';
import {createAppStore, store} from '@/state/store';

import {AppProviders} from './AppProviders';
import {AppRouting} from './AppRouting';
import {AppFailure} from './failures/AppFailure';
import {ErrorBoundary} from './failures/ErrorBoundary';
import {useLaunchUrl} from './start/useLaunchUrl';
import {useOutsideServices} from './start/useOutsideServices';

dayjs.locale('ro');

/** The root component. A restart of the app creates a new store and remounts everything below it. */
export function App() {
  const launchUrl = useLaunchUrl();
  useOutsideServices(launchUrl);
  const [run, setRun] = useState({number: 0, store});

  useEffect(
    () =>
      appRestart.onRestart(() => {
        const newStore = createAppStore();
        applyConsentsAgain();
        setRun(({number}) => ({number: number + 1, store: newStore}));
      }),
    [],
  );

  if (launchUrl === undefined) {
    return null;
  }
  return (
    <ErrorBoundary key={run.number} place="App" renderFailure={() => <AppFailure />}>
      <AppProviders store={run.store}>
        <StatusBar barStyle="dark-content" />
        <AppRouting launchUrl={launchUrl} />
        <InitFootPrintsAI />
        <ConsentSheetHost />
        <ToastHost />
      </AppProviders>
    </ErrorBoundary>
  );
}
