import {StyleSheet, View} from 'react-native';

import {
  generateStockIcon,
  generateStockIconLabel,
  generateStockLabel,
  generateStockStyle,
} from '@/components/labels/stock';
import type {CatalogProduct} from '@/models/product';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {priceAndStock} from './priceAndStock';

/** The product's availability. In the second edition the text comes from the backend. */
export function ProductStockLine({product}: {product: CatalogProduct}) {
  const {isKelda} = useTheme();
  const {stockStatus, isLastInStore} = priceAndStock(product);
  const {pickup_is_in_stock: pickup, stock_status_label: ownLabel, preorder_release_date: release} = product;
  const {status, color} =
    isKelda && ownLabel
      ? generateStockLabel(ownLabel)
      : generateStockStyle(stockStatus, pickup, release, false, isLastInStore);
  return (
    <View testID="Product/Stock" style={styles.line}>
      {isKelda && ownLabel
        ? generateStockIconLabel(ownLabel)
        : generateStockIcon(stockStatus, product.sku, pickup, false, isLastInStore)}
      <Text variant="label" style={color !== undefined && {color}}>
        {status}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({line: {flexDirection: 'row', alignItems: 'center', gap: 6}});
