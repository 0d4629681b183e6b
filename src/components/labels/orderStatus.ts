import {orderStatuses} from '@/utils/labels';

const COLORS: Readonly<Record<string, string | undefined>> = {
  [orderStatuses.delivered]: '#36BF33',
  [orderStatuses.completed]: '#36BF33',
  [orderStatuses.canceled]: '#BC003B',
  [orderStatuses.requestApproved]: '#36BF33',
  [orderStatuses.requestRejected]: '#BC003B',
  [orderStatuses.requestProcessing]: '#FE724C',
};

/** Colour of an order's label, or of the state of an after-sales request. */
export const generateOrderStatusStyle = (status: string | number): string => COLORS[status] ?? '#4C9AFF';
