/*
 * Shows a bottom sheet with a question and two buttons, one to cancel and one to delete. It holds
 * no state: the caller controls `visible` and has to set it to false when `onClose` is called.
 * Cancelling calls `onClose` alone, while deleting calls `onClose` and then `onConfirm`.
 */
import {StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {ModalNames} from '@/navigation/sheetNames';
import {activeOpacity, isAndroid, LARGE_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface ResetFiltersConfirmationProps {
  visible: boolean;
  /**
   * Called for both buttons and handed to the sheet for its own ways of closing, so it must not be
   * taken as a sign that the user cancelled.
   */
  onClose: () => void;
  /** Clears all filters. The sheet has closed by then. */
  onConfirm: () => void;
}

/** Asks whether all filters are to be cleared. */
export function ResetFiltersConfirmation({visible, onClose, onConfirm}: ResetFiltersConfirmationProps) {
  return (
    <BottomModal white name={ModalNames.ResetFiltersConfirmation} visible={visible} onClose={onClose}>
      <View style={styles.content}>
        <Text variant="title" role="heading" style={styles.question}>
          {t('basket:components:filter:removeQuestion')}
        </Text>
        <View style={styles.buttons}>
          <VMButton
            width="47%"
            activeOpacity={activeOpacity}
            accessabilityLabel="Filters/CancelDelete"
            look="outlined"
            size="medium"
            onPress={onClose}
          >
            {t('misc:cancel')}
          </VMButton>
          <VMButton
            width="47%"
            activeOpacity={activeOpacity}
            accessabilityLabel="Filters/ConfirmDelete"
            look="filled"
            size="medium"
            onPress={() => {
              // Closing comes first, so that whatever `onConfirm` starts follows the request to
              // close.
              onClose();
              onConfirm();
            }}
          >
            {t('misc:delete')}
          </VMButton>
        </View>
      </View>
    </BottomModal>
  );
}

/**
 * The buttons are 47% wide each, and `space-between` turns the remaining 6% into the gap between
 * them.
 */
const styles = StyleSheet.create({
  content: {alignItems: 'center', paddingHorizontal: MEDIUM_SIZE},
  question: {marginTop: LARGE_SIZE, marginBottom: 50, textAlign: 'center'},
  buttons: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: isAndroid ? SMALL_SIZE : MEDIUM_SIZE,
  },
});
