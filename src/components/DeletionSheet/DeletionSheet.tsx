/*
 * Asks a question in a bottom sheet, with one button to cancel and one to delete. It keeps no
 * state and deletes nothing itself: the parent sets `isOpen` and does the work in `onConfirm`.
 */
import {StyleSheet} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {t} from '@/i18n';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface DeletionSheetProps {
  name?: string;
  isOpen: boolean;
  question: string;
  /** The test id of the button that deletes. */
  confirmTestID: string;
  /**
   * Serves both the cancel button and the sheet's own closing, so the parent should set `isOpen`
   * to false here.
   */
  onCancel: () => void;
  /**
   * Confirming doesn't call `onCancel`, so the parent has to close the sheet in this case as well.
   */
  onConfirm: () => void;
}

/** Asks for confirmation before something is deleted. */
export const DeletionSheet = ({
  name,
  isOpen,
  question,
  confirmTestID,
  onCancel,
  onConfirm,
}: DeletionSheetProps) => (
  <BottomModal white name={name} visible={isOpen} onClose={onCancel}>
    <Text variant="title" accessibilityRole="header" style={styles.question}>
      {question}
    </Text>
    <VMBottomActionArea
      isFlat
      secondaryButton={t('misc:cancel')}
      onPressSecondaryButton={onCancel}
      primaryButton={t('misc:delete')}
      primaryButtonAccessibilityLabel={confirmTestID}
      onPressPrimaryButton={onConfirm}
    />
  </BottomModal>
);

const styles = StyleSheet.create({
  question: {
    paddingTop: DEFAULT_SIZE,
    paddingBottom: 30,
    paddingHorizontal: MEDIUM_SIZE,
    textAlign: 'center',
  },
});
