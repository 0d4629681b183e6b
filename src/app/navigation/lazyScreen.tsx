import {useEffect, useState, type ComponentType} from 'react';
import {View} from 'react-native';

import {useTheme} from '@/theme/useTheme';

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
      if (!screen) {
        read().then(
          loaded => setScreen(() => loaded),
          error => console.warn('The code of a screen could not be read', error),
        );
      }
    }, []);

    return Screen ? <Screen /> : <View style={{flex: 1, backgroundColor: colors.bgColor}} />;
  };
}

/** Reads the code of the other screens, one after the other, while the shopper looks at the first one. */
export async function readScreensAhead() {
  for (const read of unreadScreens) {
    await new Promise(resolve => requestIdleCallback(resolve));
    await read().catch(() => undefined);
  }
}
