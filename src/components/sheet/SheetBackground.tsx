import type {BottomSheetBackgroundProps} from '@gorhom/bottom-sheet';
import {View} from 'react-native';

/** The library's own background is a control with an English name for screen readers. */
export const SheetBackground = ({pointerEvents, style}: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
);
