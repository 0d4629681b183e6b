/*
 * Works out what the cart would cost in monthly instalments and hands the figures to the credit
 * banner as its content.
 */
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {FintaraBanner} from '@/features/credit/FintaraBanner/FintaraBanner';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {formatPriceText} from '@/utils/prices';

/**
 * The rate below is a plain division by this number, which fits only an interest of zero.
 */
const MONTHS = 12;

/** Offers to pay the cart in instalments, to the customers whom the credit provider has chosen. */
export function CartCredit({total}: {total: number}) {
  // A total of 1200 gives a rate of 1200 / 12 = 100. The interest is fixed text and isn't
  // calculated. The labels also serve as keys, so they have to differ.
  const facts = [
    ['Valoare cos', formatPriceText(total)],
    ['Rata lunara', formatPriceText(total / MONTHS)],
    ['Dobanda', '0 lei'],
  ];
  // The banner gets the total as its product price, the same amount that the first card shows.
  return (
    <FintaraBanner
      productPrice={total}
      customContent={
        <View style={styles.facts}>
          {facts.map(([label, amount]) => (
            <CardFrame key={label} style={styles.fact}>
              <Text variant="caption">{label}</Text>
              <Text variant="label">{amount}</Text>
            </CardFrame>
          ))}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  facts: {flexDirection: 'row', gap: SMALL_SIZE},
  fact: {flex: 1, gap: 4, padding: SMALL_SIZE},
});
