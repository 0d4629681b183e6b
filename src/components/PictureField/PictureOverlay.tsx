import {StyleSheet, View} from 'react-native';

import {useTheme} from '@/theme/useTheme';

/** Dims the white pictures beneath it in dark mode. */
export const PictureOverlay = () => (useTheme().isDark ? <View style={styles.overlay} /> : null);

const styles = StyleSheet.create({
  overlay: {...StyleSheet.absoluteFill, pointerEvents: 'none', backgroundColor: 'rgba(0, 0, 0, 0.2)'},
});
