import {StyleSheet, View} from 'react-native';

import {generateStockIcon, generateStockStyle, useReadableStockColor} from '@/components/labels/stock';
import {Text} from '@/theme/Text';

interface StockLabelProps {
  /** The code of `stockCode`. */
  stock: number;
  preorderReleaseDate?: string;
  /** Off in the cart, where being in stock goes without saying. */
  showInStock?: boolean;
}

/** Says whether a product is in stock, or from when. Of a product that is sold out its messages tell. */
export function StockLabel({stock, preorderReleaseDate, showInStock = true}: StockLabelProps) {
  const {status, color} = generateStockStyle(stock, 0, preorderReleaseDate);
  const readableColor = useReadableStockColor(color);
  return stock === 0 || (stock === 1 && !showInStock) ? null : (
    <View style={styles.row}>
      {generateStockIcon(stock)}
      <Text variant="label" style={{color: readableColor}}>
        {status}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', gap: 5}});
