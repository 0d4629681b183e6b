/*
 * Checks how `untilReachable` spaces out the repetitions of a request that keeps failing. Each
 * test runs an endless loop around it, moves a fake clock and counts the passes. The two tests use
 * different request names, because the pauses are remembered per request in the module and outlast
 * a test.
 */
import {network} from '@/platform/network';
import type {NetworkState} from '@/platform/network/types';

import {reportAnswer, untilReachable} from './reachability';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a request that fails while others succeed is repeated ever more rarely', async () => {
  let repetitions = 0;
  const failForEver = async () => {
    for (;;) {
      await untilReachable('product');
      repetitions += 1;
    }
  };
  void failForEver();

  // An answer arrives every second, so only the pause holds the loop back. Pauses of 0, 1, 2, 4, 8
  // and 16 s are over after about 31 s and the next one of 32 s outlasts the minute, which makes
  // about six repetitions.
  for (let second = 0; second < 60; second += 1) {
    reportAnswer();
    await jest.advanceTimersByTimeAsync(1000);
  }
  expect(repetitions).toBeGreaterThan(3);
  expect(repetitions).toBeLessThan(9);
});

test('the return of the connection ends the pause, however often the request had failed', async () => {
  const listeners = new Set<(state: NetworkState) => void>();
  const setConnected = (isConnected: boolean) =>
    listeners.forEach(listener => listener({isConnected, type: 'other'}));
  jest.spyOn(network, 'subscribe').mockImplementation(listener => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
  let repetitions = 0;
  const failForEver = async () => {
    for (;;) {
      await untilReachable('order', 5000);
      repetitions += 1;
    }
  };
  void failForEver();
  // Without answers each pass takes at least 5 s. After a minute the loop is inside a pause of 32
  // s, so a repetition right after the reconnection can't come from the timer.
  await jest.advanceTimersByTimeAsync(60_000);
  const before = repetitions;

  setConnected(false);
  await jest.advanceTimersByTimeAsync(100);
  expect(repetitions).toBe(before);
  setConnected(true);
  await jest.advanceTimersByTimeAsync(100);
  // One listener is left: the ended wait has unsubscribed and the next has subscribed.
  expect([repetitions, listeners.size]).toEqual([before + 1, 1]);
});
