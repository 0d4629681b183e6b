import dayjs from 'dayjs';

import type {Order} from '@/models/orders';

import {activeOrdersOf} from './ordersUnderWay';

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
