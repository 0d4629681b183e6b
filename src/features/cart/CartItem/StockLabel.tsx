import {StyleSheet, View} from 'react-native';

import {generateStockIcon, generateStockStyle, useReadableStockColor} from '@/components/labels/stock';
import {Text} from '@/theme/Text';

interface StockLabelProps {
  /** The code of `stockCode`. */
  stock: number;
  preorderReleaseDate?: string;
  /** False in the cart, where only exceptions are shown. */
  showInStock?: boolean;
  /** For places that don't show the line's messages, which contain the same information. */
  showSoldOut?: boolean;
}

/** Says whether a product is in stock, or from when. */
export function StockLabel({
  stock,
  preorderReleaseDate,
  showInStock = true,
  showSoldOut = false,
}: StockLabelProps) {
  const {status, color} = generateStockStyle(stock, 0, preorderReleaseDate);
  const readableColor = useReadableStockColor(color);
  return (stock === 0 && !showSoldOut) || (stock === 1 && !showInStock) ? null : (
    <View style={styles.row}>
      {generateStockIcon(stock)}
      <Text variant="label" style={{color: readableColor}}>
        {status}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', gap: 5}});
