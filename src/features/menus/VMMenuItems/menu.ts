import type {ReactElement} from 'react';
import type {ImageSourcePropType, ImageStyle, StyleProp} from 'react-native';

import type {DrawingProps} from '@/brands/drawing';
import type {VMFilterPillProps} from '@/components/VMFilterPill/VMFilterPill';
import type {GlyphName} from '@/components/VMIconFont/VMIconFont';

/** One row. `onPress` gets the same object, so it can have further fields. */
export interface MenuEntry {
  description?: string;
  icon?: {name?: ImageSourcePropType | string; type?: string; customStyles?: StyleProp<ImageStyle>};
  iconName?: GlyphName;
  imageUrl?: string;
  iconComponent?: ReactElement;
  /** Rendered in the primary colour. */
  overrideIconComponent?: ReactElement<DrawingProps>;
  counter?: number;
  pills?: VMFilterPillProps[];
  hasArrow?: boolean;
  hasInfoIcon?: boolean;
  /** For signed-in customers only. */
  loggedUser?: boolean;
  visible?: boolean;
  /** Shown only when biometric authentication is available. */
  isBiometric?: boolean;
  withBoldedDigits?: boolean;
}

/** One card of rows. */
export interface MenuSection<Entry extends MenuEntry = MenuEntry> {
  children: Entry[];
}
