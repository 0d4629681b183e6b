import {BottomSheetFooter, type BottomSheetFooterProps} from '@gorhom/bottom-sheet';
import {type ReactNode, type RefObject, useEffect, useRef, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Sheet, type SheetHandle} from '@/components/sheet/Sheet';
import {useLiveContent} from '@/components/sheet/useLiveContent';
import {useTheme} from '@/theme/useTheme';

interface BottomModalProps {
  /** Opens and closes the sheet; empty when the owner does it through `modalRef`. */
  visible?: boolean | null;
  /** Called on every way of closing, also on the one that `visible` asked for. */
  onClose: () => void;
  /** Without them the sheet is as high as its content. */
  snapPoints?: (string | number)[];
  name?: string;
  children?: ReactNode;
  footerComponent?: ReactNode;
  hasBackdrop?: boolean;
  swipeable?: boolean;
  fullscreen?: boolean;
  /** White in light mode. */
  white?: boolean;
  /** The colour of the button bar, for sheets that end with one. */
  withButtons?: boolean;
  /** The greatest height of a sheet that is as high as its content. */
  maxSize?: number;
  modalRef?: RefObject<SheetHandle | null>;
}

export function BottomModal({
  visible,
  onClose,
  snapPoints,
  name,
  children,
  footerComponent,
  hasBackdrop = true,
  swipeable = true,
  fullscreen = false,
  white = false,
  withButtons = false,
  maxSize,
  modalRef,
}: BottomModalProps) {
  const {colors, isDark, surfaceColor} = useTheme();
  const insets = useSafeAreaInsets();
  const {height: windowHeight} = useWindowDimensions();
  const ownSheet = useRef<SheetHandle>(null);

  useEffect(() => {
    if (visible) {
      ownSheet.current?.present();
    } else if (visible === false) {
      ownSheet.current?.dismiss();
    }
  }, [visible]);

  const ground = white && !isDark ? colors.white : colors.bgColor;

  const footer = useLiveContent(footerComponent);
  // Made once: a new component would build the footer anew, and its fields would lose the focus.
  const [CustomFooter] = useState(() => createFooter(footer));

  return (
    <Sheet
      ref={modalRef ?? ownSheet}
      name={name}
      snapPoints={snapPoints}
      maxHeight={maxSize || undefined}
      topInset={fullscreen ? 0 : insets.top}
      hasBackdrop={hasBackdrop}
      hasCloseLine={!fullscreen}
      enablePanDownToClose={swipeable}
      enableContentPanning={false}
      onDismiss={onClose}
      style={!hasBackdrop && styles.shadow}
      backgroundStyle={[
        fullscreen ? styles.squareGround : styles.ground,
        {backgroundColor: withButtons ? surfaceColor : ground},
      ]}
      closeLineStyle={{backgroundColor: ground}}
      footerComponent={footerComponent ? CustomFooter : undefined}
    >
      <View
        style={[
          snapPoints && styles.filled,
          {paddingBottom: insets.bottom, maxHeight: fullscreen ? undefined : windowHeight - 100},
        ]}
      >
        {children}
      </View>
    </Sheet>
  );
}

const createFooter = (content: ReactNode) =>
  function CustomFooter(props: BottomSheetFooterProps) {
    const {bottom} = useSafeAreaInsets();
    return (
      <BottomSheetFooter {...props} bottomInset={bottom}>
        {content}
      </BottomSheetFooter>
    );
  };

const styles = StyleSheet.create({
  ground: {borderTopLeftRadius: 20, borderTopRightRadius: 20},
  squareGround: {borderRadius: 0},
  filled: {flex: 1},
  shadow: {
    shadowColor: '#000',
    shadowOffset: {width: 0, height: 2},
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  },
});
