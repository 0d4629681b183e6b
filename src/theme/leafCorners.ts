import {isKeldaEdition} from '@/config/buildSettings';

import {BORDER_RADIUS} from './scaling';

/** Rounds two opposite corners, the brand's shape for cards, fields and buttons. Spread it into a style. */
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

/** For buttons: the second edition rounds all four corners instead. */
export const buttonCorners = isKeldaEdition ? evenCorners : leafCorners;
