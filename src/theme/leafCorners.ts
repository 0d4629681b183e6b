import {isKeldaEdition} from '@/config/buildSettings';

import {BORDER_RADIUS} from './scaling';

/** The brand's shape, for a style of any card, field or button: two opposite corners are round. */
export const leafCorners = {
  borderTopRightRadius: BORDER_RADIUS,
  borderBottomLeftRadius: BORDER_RADIUS,
} as const;

const evenCorners = {
  borderTopLeftRadius: 4,
  borderTopRightRadius: 4,
  borderBottomLeftRadius: 4,
  borderBottomRightRadius: 4,
} as const;

/** For the buttons that differ by edition: a leaf, or in the second edition four slightly round corners. */
export const buttonCorners = isKeldaEdition ? evenCorners : leafCorners;
