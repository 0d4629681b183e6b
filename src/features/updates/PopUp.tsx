/*
 * Shows its children in a modal, either as a card in the middle of a dark backdrop or, with
 * fullModal, on the whole screen. The caller owns the visibility: a tap on the backdrop or a close
 * request only calls onRequestClose, and the pop-up stays until visible changes.
 */
import type {ReactNode} from 'react';
import {KeyboardAvoidingView, type LayoutChangeEvent, Pressable, StyleSheet, View} from 'react-native';

import {AppModal} from '@/components/AppModal/AppModal';
import {BORDER_RADIUS, MEDIUM_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

type PopUpProps = {
  visible: boolean;
  /** Called by the hardware back button and by a tap on the backdrop. */
  onRequestClose?: () => void;
  /**
   * Handed on to AppModal as it is; a tap on the backdrop doesn't call it directly.
   */
  onDismiss?: () => void;
  /**
   * Measures the view around the children, not the whole screen.
   */
  onLayoutPopup?: (event: LayoutChangeEvent) => void;
  children: ReactNode;
  /** Fills the screen, without a backdrop. */
  fullModal?: boolean;
};

/**
 * The backdrop is rendered before the card, so the card lies above it and a tap on the card
 * doesn't count as a tap on the backdrop.
 */
export function PopUp({
  visible,
  onDismiss,
  onRequestClose,
  onLayoutPopup,
  children,
  fullModal = false,
}: PopUpProps) {
  const backgroundColor = useTheme().roles.sheet;
  return (
    <AppModal
      visible={visible}
      transparent={!fullModal}
      animationType="fade"
      statusBarTranslucent
      onDismiss={onDismiss}
      onRequestClose={() => onRequestClose?.()}
    >
      <KeyboardAvoidingView behavior="padding" style={[styles.container, fullModal && {backgroundColor}]}>
        {!fullModal && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Inchide"
            testID="PopUp/Backdrop"
            style={[StyleSheet.absoluteFill, styles.backdrop]}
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
    </AppModal>
  );
}

const styles = StyleSheet.create({
  container: {flex: 1, justifyContent: 'center'},
  backdrop: {backgroundColor: 'rgba(0, 0, 0, 0.75)'},
  full: {paddingHorizontal: MEDIUM_SIZE},
  card: {
    marginHorizontal: MEDIUM_SIZE,
    paddingHorizontal: MEDIUM_SIZE,
    paddingBottom: MEDIUM_SIZE,
    borderTopRightRadius: 4 * BORDER_RADIUS,
    borderBottomLeftRadius: 4 * BORDER_RADIUS,
  },
});
