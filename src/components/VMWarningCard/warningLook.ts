import type {ViewStyle} from 'react-native';

import {leafCorners} from '@/theme/leafCorners';

const AMBER_TINT = 'rgba(255, 195, 72, 0.2)';
const AMBER_TINT_ON_WHITE = '#FFF3DA';

/**
 * The amber ground of all warnings, the same in both editions; the border takes the edition's colour.
 * Warnings keep their dark text in dark mode, so there the tint lies on white to keep it readable.
 */
export const getWarningLook = (isDark: boolean): ViewStyle => ({
  backgroundColor: isDark ? AMBER_TINT_ON_WHITE : AMBER_TINT,
  borderWidth: 1,
  ...leafCorners,
});
