import type {ReactElement} from 'react';
import type {ImageSourcePropType, ImageStyle, StyleProp} from 'react-native';

import type {DrawingProps} from '@/brands/drawing';
import type {VMFilterPillProps} from '@/components/VMFilterPill/VMFilterPill';
import type {GlyphName} from '@/components/VMIconFont/VMIconFont';

/** One row. The list hands the whole record back on a tap, so callers keep fields of their own in it. */
export interface MenuEntry {
  description?: string;
  icon?: {name?: ImageSourcePropType | string; type?: string; customStyles?: StyleProp<ImageStyle>};
  iconName?: GlyphName;
  imageUrl?: string;
  iconComponent?: ReactElement;
  /** Drawn in the primary colour. */
  overrideIconComponent?: ReactElement<DrawingProps>;
  counter?: number;
  pills?: VMFilterPillProps[];
  hasArrow?: boolean;
  hasInfoIcon?: boolean;
  /** For signed-in customers only. */
  loggedUser?: boolean;
  visible?: boolean;
  /** Needs a device that can confirm its user. */
  isBiometric?: boolean;
  withBoldedDigits?: boolean;
}

/** One card of rows. */
export interface MenuSection<Entry extends MenuEntry = MenuEntry> {
  children: Entry[];
}
