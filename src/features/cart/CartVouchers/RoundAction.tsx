import type {ReactNode} from 'react';

import {Touchable} from '@/components/Touchable/Touchable';
import {touchArea} from '@/platform/touchArea';
import {sharedStyles} from '@/theme/sharedStyles';

interface RoundActionProps {
  /** For screen readers, in Romanian, with the voucher's name. */
  label: string;
  testID: string;
  disabled?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** The icon button at the end of a voucher's row. */
export const RoundAction = (action: RoundActionProps) => (
  <Touchable ignoresDoubleTap {...touchArea(sharedStyles.hitSlop)} {...action} />
);
