import {Suspense, type ReactElement} from 'react';
import {View} from 'react-native';

import {useTheme} from '@/theme/useTheme';

/** Keeps the screen's background while its code is read. */
export function ScreenLayout({children}: {children: ReactElement}) {
  const {colors} = useTheme();
  return (
    <Suspense fallback={<View style={{flex: 1, backgroundColor: colors.bgColor}} />}>{children}</Suspense>
  );
}
