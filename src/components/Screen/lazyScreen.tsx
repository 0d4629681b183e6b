import {useEffect, useState, type ComponentType} from 'react';
import {View} from 'react-native';

import type {ScreenRoute} from '@/navigation/routes';
import {useTheme} from '@/theme/useTheme';

const RETRY_DELAY = 2000; // ms

/** The screens of one feature, by route. */
export type ScreenTable = Partial<Record<ScreenRoute, ComponentType>>;

type LoadScreen = () => Promise<ComponentType>;

const unreadScreens = new Set<LoadScreen>();

/**
 * A screen whose code is read when it is first opened. React's own `lazy` would hold the screen back for
 * some 300 ms after its code has come.
 */
export function lazyScreen(load: LoadScreen): ComponentType {
  let screen: ComponentType | undefined;
  const read: LoadScreen = async () => {
    screen = await load();
    unreadScreens.delete(read);
    return screen;
  };
  unreadScreens.add(read);

  return function LazyScreen() {
    const {colors} = useTheme();
    const [Screen, setScreen] = useState(() => screen);

    useEffect(() => {
      let isShown = true;
      const open = async () => {
        try {
          const loaded = await read();
          setScreen(() => loaded);
        } catch {
          // The connection was lost on the way.
          setTimeout(() => isShown && void open(), RETRY_DELAY);
        }
      };
      if (!screen) {
        void open();
      }
      return () => {
        isShown = false;
      };
    }, []);

    return Screen ? <Screen /> : <View style={{flex: 1, backgroundColor: colors.bgColor}} />;
  };
}

/** Safari knows no idle time. */
const untilIdle = () =>
  new Promise<unknown>(resolve => (globalThis.requestIdleCallback ?? setTimeout)(resolve));

/** Reads the code of the other screens, one after the other, while the shopper looks at the first one. */
export async function readScreensAhead() {
  for (const read of unreadScreens) {
    await untilIdle();
    await read().catch(() => undefined);
  }
}
