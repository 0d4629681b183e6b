/*
 * Renders ProductPrice once for each entry in a table of titled props, so a new price case needs
 * only a new pair. The cases share no state.
 */
import {StyleSheet, View} from 'react-native';

import {ProductPrice, type ProductPriceProps} from '@/components/ProductPrice/ProductPrice';
import {Example} from '@/gallery/Example';

/**
 * The title doubles as the React key, so it must be unique. Some cases rest on their numbers: 9990
 * against 10000 is a discount of 0.1 percent, which rounds to 0 in whole percents, while 899.99
 * against 1000 is about 10. 'Resealed' gives its higher amount as price, not basePrice: 1000
 * against 700, a difference of 300. By the square metre, 112.28 is about 2.25 times 49.9.
 */
const examples: [string, ProductPriceProps][] = [
  ['Alone', {sellingPrice: 899.99}],
  ['With an old price', {sellingPrice: 899.99, basePrice: 1000}],
  [
    'A fixed discount, small',
    {sellingPrice: 899.99, basePrice: 1000, discountType: 'fixed', smallPrice: true},
  ],
  ['A discount under one percent', {sellingPrice: 9990, basePrice: 10000}],
  ['Recommended price', {sellingPrice: 1000, msrpPrice: 1200, hasInfoTip: true}],
  ['Resealed', {sellingPrice: 700, price: 1000, resealed: true, withDifferenceResealed: true}],
  ['Disabled', {sellingPrice: 899.99, basePrice: 1000, disabled: true, installmentsPrice: 45}],
  ['In one row', {sellingPrice: 899.99, basePrice: 1000, inline: true}],
  [
    'By the square metre',
    {sellingPrice: 49.9, pricePerPackage: true, packageUnit: 'm2', packagePrice: 112.28},
  ],
  ['By the unit', {sellingPrice: 12.5, pricePerUnit: '25,00 lei/l'}],
  ['Instalments on a card', {sellingPrice: 2699, installmentsPrice: 45}],
  [
    'Instalments on the product page',
    {
      sellingPrice: 2699,
      installmentsPrice: 45,
      installmentsProvider: 'fintara',
      fromPDP: true,
      onPressInstallmentsProvider: () => undefined,
    },
  ],
];

export function ProductPriceSection() {
  return (
    <View style={styles.section}>
      {examples.map(([title, price]) => (
        <Example key={title} title={title}>
          <ProductPrice {...price} />
        </Example>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({section: {paddingHorizontal: 15}});
