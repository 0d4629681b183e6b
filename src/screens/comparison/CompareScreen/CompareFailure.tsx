import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface CompareFailureProps {
  /** The products are the shopper's own choice. */
  isOwnList: boolean;
  onBack: () => void;
}

/** Shown when there is nothing to compare. */
export const CompareFailure = ({isOwnList, onBack}: CompareFailureProps) => (
  <View style={styles.column}>
    <Icons.ErrorIcon width={160} height={143} />
    <Text variant="title" role="heading">
      {t('product:compareErrorTitle')}
    </Text>
    <Text variant="body" style={styles.text}>
      {isOwnList ? t('product:compareErrorBody') : 'Nici un produs disponibil pentru comparatie.'}
    </Text>
    <VMButton width="60%" look="filled" accessabilityLabel="Compare/Back" onPress={onBack}>
      {isOwnList ? t('product:compareErrorBack') : 'Inapoi la produs'}
    </VMButton>
  </View>
);

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: MEDIUM_SIZE, paddingHorizontal: 40},
  text: {textAlign: 'center'},
});
