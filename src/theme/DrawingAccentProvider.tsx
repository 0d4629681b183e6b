import type {ReactNode} from 'react';

import {DrawingAccent} from '@/brands/drawing';

import {useTheme} from './useTheme';

/** Gives the brand's drawings the leading colour that suits the light or the dark appearance. */
export function DrawingAccentProvider({children}: {children: ReactNode}) {
  const {colors} = useTheme();
  return <DrawingAccent value={colors.primaryColor}>{children}</DrawingAccent>;
}
