import type {ReactNode} from 'react';

import {ThemeContext} from '@/theme/ThemeContextProvider';

const lightTheme = {
  theme: 'light',
  systemTheme: 'light',
  loading: false,
  setTheme: () => undefined,
} as const;

/** Components ask for the theme: a test draws them in this one. */
export const LightTheme = ({children}: {children: ReactNode}) => (
  <ThemeContext value={lightTheme}>{children}</ThemeContext>
);
