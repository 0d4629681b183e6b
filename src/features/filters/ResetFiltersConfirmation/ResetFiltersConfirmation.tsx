import {StyleSheet, View} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {activeOpacity, isAndroid, LARGE_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface ResetFiltersConfirmationProps {
  onClose: () => void;
  /** Clears all filters. */
  onPress: () => void;
}

/** Content of the sheet that confirms clearing all filters. */
export function ResetFiltersConfirmation({onClose, onPress}: ResetFiltersConfirmationProps) {
  return (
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
          onPress={onPress}
        >
          {t('misc:delete')}
        </VMButton>
      </View>
    </View>
  );
}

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
