import type {ReactNode} from 'react';
import {KeyboardAvoidingView, type LayoutChangeEvent, Modal, Pressable, StyleSheet, View} from 'react-native';

import {darkThemeStyles, themeStyles} from '@/theme/palettes';
import {BORDER_RADIUS, MEDIUM_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

type PopUpProps = {
  visible: boolean;
  /** Called for the system's back button and, unless the pop-up is full, for a tap beside the card. */
  onRequestClose?: () => void;
  onDismiss?: () => void;
  onLayoutPopup?: (event: LayoutChangeEvent) => void;
  children: ReactNode;
  /** Fills the screen, with nothing beside it to tap. */
  fullModal?: boolean;
};

export function PopUp({
  visible,
  onDismiss,
  onRequestClose,
  onLayoutPopup,
  children,
  fullModal = false,
}: PopUpProps) {
  const {isDark} = useTheme();
  const backgroundColor = isDark ? darkThemeStyles.bgColor : themeStyles.white;
  return (
    <Modal
      visible={visible}
      transparent={!fullModal}
      animationType="fade"
      statusBarTranslucent
      onDismiss={onDismiss}
      onRequestClose={() => onRequestClose?.()}
    >
      <KeyboardAvoidingView behavior="padding" style={[styles.place, fullModal && {backgroundColor}]}>
        {!fullModal && (
          <Pressable
            accessibilityLabel="PopUp/Veil"
            testID="PopUp/Veil"
            style={[StyleSheet.absoluteFill, styles.veil]}
            onPress={() => onRequestClose?.()}
          />
        )}
        <View
          onLayout={onLayoutPopup}
          style={fullModal ? styles.full : [styles.card, sharedStyles.shadowContainer, {backgroundColor}]}
        >
          {children}
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  place: {flex: 1, justifyContent: 'center'},
  veil: {backgroundColor: 'rgba(0, 0, 0, 0.75)'},
  full: {paddingHorizontal: MEDIUM_SIZE},
  card: {
    marginHorizontal: MEDIUM_SIZE,
    paddingHorizontal: MEDIUM_SIZE,
    paddingBottom: MEDIUM_SIZE,
    borderTopRightRadius: 4 * BORDER_RADIUS,
    borderBottomLeftRadius: 4 * BORDER_RADIUS,
  },
});
