import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {BottomModal} from '@/components/BottomModal/BottomModal';

interface FilterSheetProps {
  visible: boolean;
  onClose: () => void;
  /** Unmounts with the sheet, which discards the state of its components. */
  children: ReactNode;
}

/** A sheet as tall as the window, for a `FilterPanel` or the options of one group. */
export function FilterSheet({visible, onClose, children}: FilterSheetProps) {
  const insets = useSafeAreaInsets();
  return (
    <BottomModal
      fullscreen
      white
      swipeable={false}
      snapPoints={WHOLE_WINDOW}
      visible={visible}
      onClose={onClose}
    >
      {/* The buttons along the bottom edge cover the safe area, which the sheet would leave empty. */}
      <View style={[styles.content, {marginBottom: -insets.bottom}]}>{children}</View>
    </BottomModal>
  );
}

const WHOLE_WINDOW = ['100%'];

const styles = StyleSheet.create({content: {flex: 1}});
