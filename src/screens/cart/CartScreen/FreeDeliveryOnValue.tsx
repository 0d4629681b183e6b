/*
 * Shows the shop's message about free delivery word by word, with some words in the primary
 * colour, and below it a progress bar when the slider holds usable numbers. The message and the
 * slider come from the cart's shipping_tax_progress; the message is drawn whether or not there is
 * a bar.
 */
import {StyleSheet, View} from 'react-native';

import {CustomProgressBar} from '@/components/CustomProgressBar/CustomProgressBar';
import {DeliveryNotice} from '@/features/delivery/DeliveryNotice';
import type {Cart} from '@/models/cart';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** The missing amount and its purpose are highlighted in the shop's text. */
const isHighlighted = (word: string) => /^(?:lei|transport|gratuit\.)$|\d/.test(word);

interface FreeDeliveryOnValueProps {
  shipping_tax_progress: NonNullable<Cart['shipping_tax_progress']>;
}

/** The amount missing for free delivery. */
export function FreeDeliveryOnValue({shipping_tax_progress: {message, slider}}: FreeDeliveryOnValueProps) {
  const {colors, roles} = useTheme();
  // An array in place of the slider object counts as no slider. A value or threshold of 0 also
  // hides the bar, so the division below never has a zero divisor: 150 of 200 gives 0.75, with
  // "150 lei" and "200 lei" as captions.
  const progress = slider && !Array.isArray(slider) && slider.value && slider.threshold ? slider : undefined;
  return (
    <DeliveryNotice>
      <Text variant="body" tone="success">
        {message.split(' ').map((word, index) => (
          <Text key={index} style={isHighlighted(word) && {color: colors.primaryColor}}>
            {word}{' '}
          </Text>
        ))}
      </Text>
      {progress && (
        <View style={styles.progress}>
          <CustomProgressBar
            label="Pana la transportul gratuit"
            progress={progress.value / progress.threshold}
            height={8}
            borderRadius={4}
            backgroundColor={roles.divider}
            progressColor={colors.primaryColor}
          />
          <View style={styles.amounts}>
            <Text variant="caption">{progress.value} lei</Text>
            <Text variant="caption">{progress.threshold} lei</Text>
          </View>
        </View>
      )}
    </DeliveryNotice>
  );
}

const styles = StyleSheet.create({
  progress: {gap: 4, marginTop: 8},
  amounts: {flexDirection: 'row', justifyContent: 'space-between'},
});
