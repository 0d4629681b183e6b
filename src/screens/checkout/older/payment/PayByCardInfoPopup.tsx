import {ScrollView, StyleSheet} from 'react-native';

import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {t} from '@/i18n';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** Explains what happens when the card processor saves a card. */
export const PayByCardInfoPopup = ({onDismiss}: {onDismiss: () => void}) => (
  <>
    <ScrollView style={styles.text} contentContainerStyle={styles.content}>
      <Text variant="title" accessibilityRole="header">
        {t('basket:checkout:payu:payByCardInfoTitle')}
      </Text>
      <Text variant="body">{t('basket:checkout:payu:payByCardInfoDescription')}</Text>
    </ScrollView>
    <VMBottomActionArea isFlat primaryButton={t('misc:close')} onPressPrimaryButton={onDismiss} />
  </>
);

const styles = StyleSheet.create({
  text: {flexGrow: 0, flexShrink: 1},
  content: {gap: DEFAULT_SIZE, paddingHorizontal: MEDIUM_SIZE, paddingBottom: MEDIUM_SIZE},
});
