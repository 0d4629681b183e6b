import {createContext, useEffect, useRef, useState, type ReactNode} from 'react';
import {useColorScheme} from 'react-native';

import {deviceStorage} from '@/platform/storage';

import {applyPageAppearance} from './pageAppearance';

const APPEARANCE_KEY = 'THEME_STATE';

/** Undefined follows the system. */
export type AppearanceChoice = 'light' | 'dark' | undefined;

export interface ThemeContextValue {
  theme: AppearanceChoice;
  systemTheme: AppearanceChoice;
  loading: boolean;
  setTheme: (choice: AppearanceChoice) => void;
}

export const ThemeContext = createContext<ThemeContextValue | null>(null);

export function ThemeContextProvider({children}: {children: ReactNode}) {
  // Read once here: in `useTheme` each component would add a listener of its own.
  const systemScheme = useColorScheme();
  const systemTheme = systemScheme === 'light' || systemScheme === 'dark' ? systemScheme : undefined;
  const [theme, setTheme] = useState<AppearanceChoice>();
  const [loading, setLoading] = useState(true);
  const storedChoice = useRef<AppearanceChoice>(undefined);

  useEffect(() => {
    let mounted = true;
    readChoice().then(choice => {
      if (!mounted) {
        return;
      }
      storedChoice.current = choice;
      setTheme(choice);
      setLoading(false);
    });
    return () => {
      mounted = false;
    };
  }, []);

  useEffect(() => {
    if (loading || theme === storedChoice.current) {
      return;
    }
    storedChoice.current = theme;
    writeChoice(theme);
  }, [loading, theme]);

  useEffect(() => applyPageAppearance(theme), [theme]);

  // Renders nothing until the choice is read: otherwise the first screen would flash in the wrong colours.
  return loading ? null : (
    <ThemeContext value={{theme, systemTheme, loading, setTheme}}>{children}</ThemeContext>
  );
}

async function readChoice(): Promise<AppearanceChoice> {
  try {
    const stored = await deviceStorage.getItem(APPEARANCE_KEY);
    return (stored as AppearanceChoice) ?? undefined;
  } catch {
    return undefined;
  }
}

async function writeChoice(choice: AppearanceChoice) {
  try {
    await (choice ? deviceStorage.setItem(APPEARANCE_KEY, choice) : deviceStorage.removeItem(APPEARANCE_KEY));
  } catch {
    // The choice applies until the app is closed.
  }
}
