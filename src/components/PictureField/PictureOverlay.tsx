import {View} from 'react-native';

import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

/** Dims the white pictures beneath it in dark mode. */
export const PictureOverlay = () => (useTheme().isDark ? <View style={sharedStyles.darkModeVeil} /> : null);
