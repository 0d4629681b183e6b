import {StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {requestCache} from '@/features/requests/requestCache';
import {appRestart} from '@/platform/appRestart';
import {bootSplash} from '@/platform/bootSplash';
import {themeStyles} from '@/theme/palettes';
import {ThemeContext, type ThemeContextValue} from '@/theme/ThemeContextProvider';

/** A constant theme, because the theme's provider may be what failed. */
const plainTheme: ThemeContextValue = {
  theme: 'light',
  systemTheme: 'light',
  loading: false,
  setTheme: () => undefined,
};

function restart() {
  requestCache.clear();
  appRestart.restart();
}

/** Replaces the whole app after an error outside of the screens. */
export const AppFailure = () => (
  <ThemeContext value={plainTheme}>
    <View style={styles.page} onLayout={() => bootSplash.hide({fade: true})}>
      <LoadFailure onRetry={restart} />
    </View>
  </ThemeContext>
);

const styles = StyleSheet.create({
  page: {flex: 1, justifyContent: 'center', backgroundColor: themeStyles.white},
});
