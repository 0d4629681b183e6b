import type {ViewStyle} from 'react-native';

import {leafCorners} from '@/theme/leafCorners';

const AMBER_TINT = 'rgba(255, 195, 72, 0.2)';
const AMBER_TINT_ON_WHITE = '#FFF3DA';

/** Background and corners of warnings. Their text is dark in dark mode too, so the background is opaque there. */
export const getWarningLook = (isDark: boolean): ViewStyle => ({
  backgroundColor: isDark ? AMBER_TINT_ON_WHITE : AMBER_TINT,
  borderWidth: 1,
  ...leafCorners,
});
