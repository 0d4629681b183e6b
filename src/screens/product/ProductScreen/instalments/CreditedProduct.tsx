import {StyleSheet, View} from 'react-native';

import {VMImage} from '@/components/VMImage/VMImage';
import type {Num} from '@/models/common';
import type {CatalogProduct} from '@/models/product';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {getImagePath} from '@/utils/images';

import {CreditFacts} from './CreditFacts';

/** The header of the credit request form: the product with its price and monthly instalment. */
export function CreditedProduct({product, price}: {product: CatalogProduct; price: Num | undefined}) {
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
      {price !== undefined && <CreditFacts label="Pret produs" amount={price} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {gap: SMALL_SIZE},
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  picture: {width: 50, height: 50},
  name: {flex: 1},
});
