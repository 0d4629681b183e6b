import {readConnection, unknownConnectivity, type ConnectivityNotice} from './connectivity';

const yes = true;
const no = false;
const unknown = null;

test.each<[string, (boolean | null)[], (ConnectivityNotice | undefined)[], 'online' | 'offline']>([
  ['online, lost, back, lost', [yes, no, yes, no], ['none', 'loss', 'recovery', 'loss'], 'online'],
  [
    'an unknown reading decides nothing',
    [unknown, yes, unknown, yes],
    [undefined, 'none', undefined, 'none'],
    'online',
  ],
  [
    'unknown between loss and return',
    [yes, no, unknown, yes],
    ['none', 'loss', undefined, 'recovery'],
    'online',
  ],
  [
    'started offline: no notice ever',
    [no, yes, no, yes],
    [undefined, undefined, undefined, undefined],
    'offline',
  ],
])('%s', (_, readings, notices, start) => {
  let state = unknownConnectivity;
  const seen = readings.map(reading => {
    const {next, notice} = readConnection(state, reading);
    state = next;
    return notice;
  });
  expect(seen).toEqual(notices);
  expect(state.start).toBe(start);
});
