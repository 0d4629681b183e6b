import dayjs from 'dayjs';

import type {Order} from '@/models/orders';
import {orderStatuses} from '@/utils/labels';
import {readDate} from '@/utils/readDate';

const LONGEST_DAYS = 7;

const ACTIVE_STATUSES = [orderStatuses.processing, orderStatuses.pending_payment, orderStatuses.on_hold].map(
  String,
);

/** Orders of the last days that are still on their way. */
export const activeOrdersOf = (orders: readonly Order[], now = dayjs()): Order[] =>
  orders.filter(({status, created_at}) => {
    const placedAt = created_at ? readDate(created_at) : undefined;
    return (
      ACTIVE_STATUSES.includes(status) && !!placedAt?.isValid() && now.diff(placedAt, 'day') <= LONGEST_DAYS
    );
  });
