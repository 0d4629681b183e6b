import {darkThemeStyles} from '@/theme/palettes';
import {orderStatuses} from '@/utils/labels';

const RED = '#BC003B';

const COLORS: Readonly<Record<string, string | undefined>> = {
  [orderStatuses.delivered]: '#36BF33',
  [orderStatuses.completed]: '#36BF33',
  [orderStatuses.canceled]: RED,
  [orderStatuses.requestApproved]: '#36BF33',
  [orderStatuses.requestRejected]: RED,
  [orderStatuses.requestProcessing]: '#FE724C',
};

/** Colour of an order's status, or of an after-sales request's. In dark mode the red is lighter. */
export function generateOrderStatusStyle(status: string | number, isDark = false): string {
  const color = COLORS[status] ?? '#4C9AFF';
  return isDark && color === RED ? darkThemeStyles.primaryColor : color;
}
