/*
 * Configures the shared `Sheet` with the app's theme, a fixed top inset and `CustomBackground`,
 * and passes the caller's options through. The caller controls it through `sheetRef`; the content
 * is wrapped in a themed view that also covers the bottom safe area.
 */
import type {ReactNode, Ref} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Sheet, type SheetHandle} from '@/components/sheet/Sheet';
import {useTheme} from '@/theme/useTheme';

import {CustomBackground} from './CustomBackground';

const TOP_INSET = 60;

interface VMPopUpProps {
  /** Opens and closes the sheet. */
  sheetRef?: Ref<SheetHandle>;
  name?: string;
  children?: ReactNode;
  scrollable?: boolean;
  hasBackdrop?: boolean;
  /**
   * Handed to the sheet unchanged; nothing is cleaned up here first.
   */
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
  const {isDark, roles} = useTheme();
  const {bottom} = useSafeAreaInsets();
  // One colour for both the handle area and the content, so that they look like a single surface.
  const surface = {backgroundColor: roles.sheet};

  // Later styles win: `handleComponentStyle` can recolour the handle area in light mode, but in
  // dark mode `surface` is applied again after it. The bottom inset is padding inside the coloured
  // view, so the colour continues below the content.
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
  // Overlaps the content, because the light background would be visible between them.
  seamless: {marginBottom: -1},
});
