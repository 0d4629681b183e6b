import type {BottomSheetBackgroundProps} from '@gorhom/bottom-sheet';
import {View} from 'react-native';

import {sharedStyles} from '@/theme/sharedStyles';

/** The background of a bottom sheet, the same in light and dark mode. */
export function CustomBackground({style, pointerEvents = 'none'}: BottomSheetBackgroundProps) {
  return <View pointerEvents={pointerEvents} style={[style, sharedStyles.backgroundComponent]} />;
}
