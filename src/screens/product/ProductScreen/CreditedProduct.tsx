/*
 * Sums up a purchase on credit in two rows: the picture with the name, then three equally wide
 * cards with amounts.
 */
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {VMImage} from '@/components/VMImage/VMImage';
import type {Num} from '@/models/common';
import type {CatalogProduct} from '@/models/product';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {getImagePath} from '@/utils/images';
import {formatPriceText} from '@/utils/prices';

/**
 * The monthly amount is the price divided by this number, with nothing added: 1200 gives 100 a
 * month. That agrees with the fixed interest of 0 below, so the two must change together.
 */
const MONTHS = 12;

/** At the top of a credit request: the product, its price and what it costs a month. */
export function CreditedProduct({product, price}: {product: CatalogProduct; price: Num | undefined}) {
  // The first text of each pair is also the card's React key, so it must stay unique.
  const facts = [
    ['Pret produs', formatPriceText(price)],
    ['Rata lunara', formatPriceText(Number(price) / MONTHS)],
    ['Dobanda', '0 lei'],
  ];
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <VMImage
          source={{uri: getImagePath(product.image, '600x600')}}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text variant="label" numberOfLines={2} style={styles.name}>
          {product.name}
        </Text>
      </View>
      <View style={styles.row}>
        {facts.map(([name, value]) => (
          <CardFrame key={name} style={styles.fact}>
            <Text variant="caption" tone="muted">
              {name}
            </Text>
            <Text variant="captionLabel">{value}</Text>
          </CardFrame>
        ))}
      </View>
    </View>
  );
}

/**
 * `flex: 1` on the name leaves it the width beside the picture, which is what makes long names
 * wrap and end after two lines.
 */
const styles = StyleSheet.create({
  block: {gap: SMALL_SIZE},
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  picture: {width: 50, height: 50},
  name: {flex: 1},
  fact: {flex: 1, alignItems: 'center', padding: SMALL_SIZE},
});
