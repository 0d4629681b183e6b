/*
 * Checks when a report is due, and what useAppStatus sends when the app returns to the foreground.
 * The second test replaces the app-state and push listeners with captured functions, so that it
 * can trigger changes itself, and reads the outcome from the scripted gateway's requests. Its
 * steps build on each other, because the hook's modules remember what was already sent and
 * subscribed.
 */
import {act, renderHook} from '@testing-library/react-native';
import {AppState, type AppStateStatus} from 'react-native';
import {Provider} from 'react-redux';

import {pushSdk, type PushSubscription} from '@/platform/pushSdk';
import {deviceStorage} from '@/platform/storage';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {isReportDue} from './activityReports';
import {useAppStatus} from './useAppStatus';

const HOUR = 60 * 60 * 1000;
const CUSTOMER = 'PUT customer-management/customer';

// Numbers are hours relative to now, negative for the past. The pairs lie on both sides of each
// limit: 23 hours are no full day, 24 are one. A time 5 hours ahead isn't due.
test.each([
  [null, 1, true],
  ['nonsense', 1, true],
  [-23, 1, false],
  [-24, 1, true],
  [-30 * 24 - 23, 31, false],
  [-31 * 24, 31, true],
  [5, 1, false],
])('a report of %p hours ago, every %d days, is due: %p', (last, afterDays, expected) => {
  const now = new Date();
  const stored = typeof last === 'number' ? new Date(now.getTime() + last * HOUR).toISOString() : last;
  expect(isReportDue(stored, now, afterDays)).toBe(expected);
});

test('a returning customer is reported once in a run, and each change of their push subscription once', async () => {
  let changeState: (status: AppStateStatus) => void = () => undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeState = listener;
    return {remove: () => undefined} as ReturnType<typeof AppState.addEventListener>;
  });
  const listeners: ((subscription: PushSubscription) => void)[] = [];
  jest.spyOn(pushSdk, 'subscribeToSubscriptionChanges').mockImplementation(listener => {
    listeners.push(listener);
    return () => undefined;
  });
  const gateway = scriptGateway();
  const sent = () => gateway.requests.filter(({name}) => name === CUSTOMER).map(({body}) => body);
  const returnToApp = () =>
    act(async () => {
      // The hook acts on the change from background to active, so the app has to leave first.
      changeState('background');
      changeState('active');
      await untilIdle();
    });
  const store = createAppStore();
  renderHook(useAppStatus, {wrapper: ({children}) => <Provider store={store}>{children}</Provider>});

  await returnToApp();
  // Signed out, the time is stored all the same, but nothing is sent and no push listener is
  // added.
  expect(await deviceStorage.getItem('get-date-for-active')).not.toBeNull();
  expect(sent()).toEqual([]);
  expect(listeners).toEqual([]);

  // Removing the stored time makes the report due again, so that only the once-per-run rule can
  // hold back the second one below.
  await deviceStorage.removeItem('get-date-for-active');
  store.dispatch(setUserInformation({customer: {id: 1}} as never));
  await returnToApp();
  await deviceStorage.removeItem('get-date-for-active');
  await returnToApp();
  expect(sent()).toEqual([{version: expect.any(String), mobile_app_active: true}]);

  // Two returns while signed in still add just one listener.
  expect(listeners).toHaveLength(1);
  listeners[0]({id: 'p1', isOptedIn: false});
  await untilIdle();
  // The first request is the activity report, so slice(1) leaves the subscription change.
  expect(sent().slice(1)).toEqual([{push_notification_enabled: false, push_notification_id: 'p1'}]);
});
