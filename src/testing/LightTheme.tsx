import type {ReactNode} from 'react';

import {ThemeContext} from '@/theme/ThemeContextProvider';

const lightTheme = {
  theme: 'light',
  systemTheme: 'light',
  loading: false,
  setTheme: () => undefined,
} as const;

/** The theme for components in tests. */
export const LightTheme = ({children}: {children: ReactNode}) => (
  <ThemeContext value={lightTheme}>{children}</ThemeContext>
);
