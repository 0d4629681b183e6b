import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface RecoverPasswordResponsePopupProps {
  isOpen: boolean;
  message: string;
  onCancel: () => void;
}

/** The backend's answer, over the sheet that asked. */
export const RecoverPasswordResponsePopup = ({
  isOpen,
  message,
  onCancel,
}: RecoverPasswordResponsePopupProps) => (
  <BottomModal white visible={isOpen} onClose={() => isOpen && onCancel()}>
    <View style={styles.content}>
      <Icons.RecoverPass />
      <Text variant="title" accessibilityRole="header">
        {t('recoverPassword:title')}
      </Text>
      <Text variant="body" style={styles.message}>
        {message}
      </Text>
      <VMButton look="filled" size="medium" accessabilityLabel="RecoverPass/Close" onPress={onCancel}>
        {t('misc:close')}
      </VMButton>
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: DEFAULT_SIZE, padding: MEDIUM_SIZE},
  message: {marginBottom: 5, textAlign: 'center'},
});
