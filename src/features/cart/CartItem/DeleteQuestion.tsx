import {StyleSheet} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {t} from '@/i18n';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface DeleteQuestionProps {
  isOpen: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Nothing leaves the cart by a slip of the finger. */
export const DeleteQuestion = ({isOpen, onCancel, onConfirm}: DeleteQuestionProps) => (
  <BottomModal visible={isOpen} onClose={onCancel}>
    <Text variant="heading" accessibilityRole="header" style={styles.question}>
      {t('basket:delete')}
    </Text>
    <VMBottomActionArea
      isFlat
      secondaryButton={t('basket:misc:cancel')}
      onPressSecondaryButton={onCancel}
      primaryButton={t('misc:delete')}
      primaryButtonAccessibilityLabel="Cart/ConfirmDelete"
      onPressPrimaryButton={onConfirm}
    />
  </BottomModal>
);

const styles = StyleSheet.create({
  question: {paddingVertical: MEDIUM_SIZE, paddingHorizontal: DEFAULT_SIZE, textAlign: 'center'},
});
