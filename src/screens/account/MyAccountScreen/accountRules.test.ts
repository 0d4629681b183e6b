import dayjs from 'dayjs';

import {isNewerVersion} from '@/features/updates/isNewerVersion';
import type {Order} from '@/models/orders';
import type {ScheduleEntry} from '@/models/stores';

import {activeOrdersOf} from './activeOrders';
import {getDaysSchedule} from './daysSchedule';
import {clientCodeOf} from './QRCodeAccountPopup';

const NOW = dayjs('2026-12-20T12:00:00');

test.each([
  ['confirmed three days ago', 'Comanda inregistrata', '2026-12-17T12:00:00', true],
  ['seven days and 23 hours old', 'Plata in asteptare', '2026-12-12T13:00:00', true],
  ['eight days old', 'Plata in asteptare', '2026-12-12T12:00:00', false],
  ['delivered', 'Comanda livrata', '2026-12-19T12:00:00', false],
  ['dated ahead', 'Comanda in asteptare', '2026-12-21T12:00:00', true],
  ['without a readable date', 'Comanda inregistrata', 'ieri', false],
])('an order %s is active: %s, %s, %p', (_case, status, created_at, isActive) => {
  expect(activeOrdersOf([{status, created_at} as Order], NOW)).toHaveLength(isActive ? 1 : 0);
});

const week = (...hours: string[]): ScheduleEntry[] =>
  hours.map((opening_hours, index) => ({
    day: String(index + 1) as ScheduleEntry['day'],
    day_name: '',
    opening_hours,
    closing_hours: '21:00',
  }));

test.each([
  [
    week('09:00', '09:00', '09:00', '09:00', '10:00', '10:00', '-'),
    ['Luni - Joi: 09:00 - 21:00', 'Vineri - Vineri: 10:00 - 21:00', 'Sambata: 10:00 - 21:00', 'Duminica: x'],
  ],
  [
    week('9', '8', '9', '9', '9'),
    ['Luni - Luni: 9 - 21:00', 'Marti - Marti: 8 - 21:00', 'Miercuri - Vineri: 9 - 21:00'],
  ],
])('the opening hours of a week', (schedule, lines) => {
  expect(getDaysSchedule(schedule).map(({days, hours}) => `${days}: ${hours ?? 'x'}`)).toEqual(lines);
});

test.each([
  ['5.10.0', '5.9.3', true],
  ['5.9.3', '5.9.3', false],
  ['6.0', '5.9.3', true],
  ['5.9', '5.9.0', false],
  ['5.8.9', '5.9.0', false],
  ['', '5.9.0', false],
])('%s is newer than %s: %p', (version, installed, expected) => {
  expect(isNewerVersion(version, installed)).toBe(expected);
});

test('the client code is the first main number, else the phone', () => {
  const guids = ['A', 'B', 'C'].map(guid => ({guid, is_main: guid !== 'A'}));
  expect(clientCodeOf({guids, telephone: '0722'})).toBe('B');
  expect(clientCodeOf({guids: guids.slice(0, 1), telephone: '0722'})).toBe('0722');
});
