import {type ReactNode, type RefObject, useEffect, useRef} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Sheet, type SheetHandle} from '@/components/sheet/Sheet';
import {useTheme} from '@/theme/useTheme';

interface BottomModalProps {
  /** Opens and closes the sheet. Null when `modalRef` does that. */
  visible?: boolean | null;
  /** Called when the sheet has closed, also after `visible` has become false. */
  onClose: () => void;
  /** Heights such as "90%". Without them the height depends on the content. */
  snapPoints?: (string | number)[];
  name?: string;
  children?: ReactNode;
  footerComponent?: ReactNode;
  hasBackdrop?: boolean;
  swipeable?: boolean;
  fullscreen?: boolean;
  /** A white background in light mode. */
  white?: boolean;
  /** The background colour of the bottom bars, for sheets that end with one. */
  withButtons?: boolean;
  /** Maximum height of the content when there are no snap points. */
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
  const {roles} = useTheme();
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

  const backgroundColor = white ? roles.sheet : roles.page;

  return (
    <Sheet
      ref={modalRef ?? ownSheet}
      name={name}
      snapPoints={snapPoints}
      topInset={fullscreen ? 0 : insets.top}
      hasBackdrop={hasBackdrop}
      hasCloseLine={!fullscreen}
      enablePanDownToClose={swipeable}
      enableContentPanning={false}
      onDismiss={onClose}
      style={!hasBackdrop && styles.shadow}
      backgroundStyle={[
        fullscreen ? styles.squareBackground : styles.background,
        {backgroundColor: withButtons ? roles.surface : backgroundColor},
      ]}
      closeLineStyle={{backgroundColor}}
      footer={footerComponent}
    >
      <View
        style={[
          snapPoints && styles.filled,
          {
            paddingBottom: insets.bottom,
            maxHeight: fullscreen ? undefined : Math.min(maxSize || windowHeight, windowHeight - 100),
          },
        ]}
      >
        {children}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  background: {borderTopLeftRadius: 20, borderTopRightRadius: 20},
  squareBackground: {borderRadius: 0},
  filled: {flex: 1},
  shadow: {
    shadowColor: '#000',
    shadowOffset: {width: 0, height: 2},
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  },
});
