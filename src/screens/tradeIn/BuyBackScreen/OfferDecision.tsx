/*
 * Puts the question whether the price is accepted above a yes and a no button, and leaves sending
 * and closing to the callbacks.
 */
import {StyleSheet, View} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface OfferDecisionProps {
  onAccept: () => void;
  onDecline: () => void;
}

/** Asks whether the shopper wants the offered price. */
export const OfferDecision = ({onAccept, onDecline}: OfferDecisionProps) => (
  <View style={styles.column}>
    <Text variant="label">Esti de acord cu pretul oferit?</Text>
    <View style={styles.buttons}>
      <VMButton
        width="48%"
        size="medium"
        look="filled"
        accessabilityLabel="BuyBack/Accept"
        onPress={onAccept}
      >
        Da
      </VMButton>
      <VMButton
        width="48%"
        size="medium"
        look="outlined"
        accessabilityLabel="BuyBack/Decline"
        onPress={onDecline}
      >
        Nu
      </VMButton>
    </View>
  </View>
);

/**
 * Two buttons of 48% leave 4% of the row, which space-between puts between them as the gap.
 */
const styles = StyleSheet.create({
  column: {gap: SMALL_SIZE},
  buttons: {flexDirection: 'row', justifyContent: 'space-between'},
});
