import {countdownText, isUpdateRequest, retryDelay, splitAtBlackFriday} from './maintenanceRules';

const NOW = Date.parse('2025-11-06T06:50:00+02:00');
const MINUTE = 60_000;

test.each([
  ['ten minutes ahead', '2025-11-06 07:00:00', 5 * MINUTE],
  ['with blanks around it', ' 2025-11-06 07:00:00 ', 5 * MINUTE],
  ['less than five minutes ahead', '2025-11-06 06:54:00', 0],
  ['past', '2025-11-05 07:00:00', 0],
  ['unreadable', 'curand', 0],
  ['missing', undefined, 0],
])('an end that is %s', (_, endsAt, delay) => expect(retryDelay(endsAt, NOW)).toBe(delay));

test.each([
  [60, '01:00'],
  [42, '00:42'],
  [9, '00:09'],
  [0, '00:00'],
])('%i seconds left read %s', (seconds, text) => expect(countdownText(seconds)).toBe(text));

test('the campaign name is found in any letter case and keeps its own', () => {
  expect(splitAtBlackFriday('Vine black friday! BLACK FRIDAY')).toEqual([
    'Vine ',
    'black friday',
    '! ',
    'BLACK FRIDAY',
    '',
  ]);
});

test('only the exact word asks for an update', () => {
  expect(isUpdateRequest('Te rugam sa actualizezi aplicatia')).toBe(true);
  expect(isUpdateRequest('Actualizezi')).toBe(false);
  expect(isUpdateRequest(undefined)).toBe(false);
});
