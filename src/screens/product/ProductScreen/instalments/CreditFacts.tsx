import {StyleSheet, View} from 'react-native';

import type {Num} from '@/models/common';
import {leafCorners} from '@/theme/leafCorners';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatPriceText, toBani} from '@/utils/prices';

const RATES = 12;

/** Three small cards: what is financed, what a month costs, and no interest. */
export function CreditFacts({label, amount}: {label: 'Pret produs' | 'Valoare cos'; amount: Num}) {
  const {roles} = useTheme();
  const facts = [
    [label, formatPriceText(amount)],
    ['Rata lunara', formatPriceText(Math.round(toBani(amount) / RATES) / 100)],
    ['Dobanda', '0 lei'],
  ];
  return (
    <View style={styles.cards}>
      {facts.map(([name, value]) => (
        <View key={name} accessible style={[styles.card, {borderColor: roles.divider}]}>
          <Text variant="caption" tone="muted" style={styles.text}>
            {name}
          </Text>
          <Text variant="label" style={styles.text}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: {flexDirection: 'row', gap: SMALL_SIZE},
  card: {flex: 1, alignItems: 'center', gap: 4, padding: SMALL_SIZE, borderWidth: 1, ...leafCorners},
  text: {textAlign: 'center'},
});
