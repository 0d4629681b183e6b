import type {ReactNode, Ref} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Sheet, type SheetHandle} from '@/components/sheet/Sheet';
import {themeStyles} from '@/theme/palettes';
import {useTheme} from '@/theme/useTheme';

import {CustomBackground} from './CustomBackground';

const TOP_INSET = 60;

export interface VMPopUpProps {
  /** Owned by the caller, who opens and closes the sheet through it. */
  sheetRef?: Ref<SheetHandle>;
  name?: string;
  children?: ReactNode;
  scrollable?: boolean;
  hasBackdrop?: boolean;
  onDismiss?: () => void;
  enablePanDownToClose?: boolean;
  enableHandlePanningGesture?: boolean;
  enableContentPanningGesture?: boolean;
  handleComponentStyle?: StyleProp<ViewStyle>;
}

export function VMPopUp({
  sheetRef,
  name,
  children,
  scrollable = false,
  hasBackdrop = true,
  onDismiss,
  enablePanDownToClose = true,
  enableHandlePanningGesture = true,
  enableContentPanningGesture = true,
  handleComponentStyle,
}: VMPopUpProps) {
  const {colors, isDark} = useTheme();
  const {bottom} = useSafeAreaInsets();
  const surface = {backgroundColor: isDark ? colors.bgColor : themeStyles.white};

  return (
    <Sheet
      ref={sheetRef}
      name={name}
      topInset={TOP_INSET}
      scrollable={scrollable}
      hasBackdrop={hasBackdrop}
      enablePanDownToClose={enablePanDownToClose}
      enableHandlePanning={enableHandlePanningGesture}
      enableContentPanning={enableContentPanningGesture}
      onDismiss={onDismiss}
      backgroundComponent={CustomBackground}
      closeLineStyle={[surface, handleComponentStyle, isDark && [surface, styles.seamless]]}
    >
      <View style={[surface, {paddingBottom: bottom}]}>{children}</View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  // Reaches over the content, or a light line of the background would show between them.
  seamless: {marginBottom: -1},
});
