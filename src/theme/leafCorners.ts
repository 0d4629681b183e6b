import {BORDER_RADIUS} from './scaling';

/** The brand's shape, for a style of any card, field or button: two opposite corners are round. */
export const leafCorners = {
  borderTopRightRadius: BORDER_RADIUS,
  borderBottomLeftRadius: BORDER_RADIUS,
} as const;
