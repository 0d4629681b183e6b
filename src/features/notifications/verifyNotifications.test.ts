import {scriptGateway} from '@/testing/scriptedGateway';

import {NOTIFICATIONS_PATH} from './notificationHistory';
import {verifyNotifications} from './verifyNotifications';

const sent = (...names: string[]) => names.map((name, index) => ({id: index + 1, name}));

test.each([
  ['the same in another order', [3, 1, 2], {data: sent('a', 'b', 'c')}, [false]],
  ['ids that were stored as texts', ['1', '2'], {data: sent('a', 'b')}, [false]],
  ['a test message among them', [1], {data: sent('a', 'b [TEST]')}, [false]],
  ['a new one', [1], {data: sent('a', 'b')}, [true]],
  ['an answer without a list', [1], {}, []],
])('%s', async (_, seenIds, answer, expected) => {
  scriptGateway({[`GET ${NOTIFICATIONS_PATH.slice(1)}`]: answer});
  const dispatch = jest.fn();
  await verifyNotifications(seenIds, dispatch);
  expect(dispatch.mock.calls.map(([{payload}]) => payload)).toEqual(expected);
});
