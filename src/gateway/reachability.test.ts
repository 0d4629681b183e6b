import {reportAnswer, untilReachable} from './reachability';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a request that fails while others succeed is repeated ever more rarely', async () => {
  let repetitions = 0;
  const failForEver = async () => {
    for (;;) {
      await untilReachable('product');
      repetitions += 1;
    }
  };
  void failForEver();

  for (let second = 0; second < 60; second += 1) {
    reportAnswer();
    await jest.advanceTimersByTimeAsync(1000);
  }
  expect(repetitions).toBeGreaterThan(3);
  expect(repetitions).toBeLessThan(9);
});
