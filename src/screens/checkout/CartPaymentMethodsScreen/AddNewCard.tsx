import {StyleSheet, View} from 'react-native';

import {LabelledCheckbox} from '@/components/form/LabelledCheckbox';
import {RadioMark} from '@/components/form/RadioMark';
import {Touchable} from '@/components/Touchable/Touchable';
import {t} from '@/i18n';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface AddNewCardProps {
  isChosen: boolean;
  /** Whether the processor saves the card for later orders. */
  isKept: boolean;
  /** Rendered as a radio button, next to saved cards. */
  hasSavedCards: boolean;
  onChoose: (isKept: boolean) => void;
}

/** The option for a new card. Its data is entered on the processor's page after ordering. */
export function AddNewCard({isChosen, isKept, hasSavedCards, onChoose}: AddNewCardProps) {
  const {roles} = useTheme();
  return (
    <View style={[styles.entry, hasSavedCards && isChosen && {backgroundColor: roles.page}]}>
      {hasSavedCards && (
        <Touchable
          role="radio"
          aria-checked={isChosen}
          testID="Payment/AnotherCard"
          style={styles.row}
          onPress={isChosen ? undefined : () => onChoose(isKept)}
        >
          <RadioMark isChecked={isChosen} />
          <Text variant="body">{t('basket:checkout:payu:anotherCard')}</Text>
        </Touchable>
      )}
      <LabelledCheckbox
        label={t('basket:checkout:payu:payByClick')}
        checked={isKept}
        testID="Payment/KeepCard"
        onPress={() => onChoose(!isKept)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  entry: {paddingHorizontal: DEFAULT_SIZE, paddingBottom: SMALL_SIZE},
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, minHeight: 48},
});
