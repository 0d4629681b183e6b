import {StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {requestCache} from '@/features/requests/requestCache';
import {appRestart} from '@/platform/appRestart';
import {bootSplash} from '@/platform/bootSplash';
import {themeStyles} from '@/theme/palettes';
import {ThemeContext, type ThemeContextValue} from '@/theme/ThemeContextProvider';

/** What provides the theme may be what failed. */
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

/** In place of the whole app, when what failed lies around its screens. */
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
