import type {ReactNode} from 'react';

import {DrawingAccent} from '@/brands/drawing';

import {useTheme} from './useTheme';

/** Draws the brand's illustrations in the theme's primary colour. */
export function DrawingAccentProvider({children}: {children: ReactNode}) {
  const {colors} = useTheme();
  return <DrawingAccent value={colors.primaryColor}>{children}</DrawingAccent>;
}
