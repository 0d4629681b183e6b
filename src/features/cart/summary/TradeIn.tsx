import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import type {CartServiceLine} from '@/models/cart';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {LinePicture} from '../CartItem/LinePicture';

interface TradeInProps {
  voucher: CartServiceLine;
  /** The new product. */
  productName: string;
  /** At the end of the row. */
  children?: ReactNode;
}

/** The old device that is traded in for a new product. */
export const TradeIn = ({voucher, productName, children}: TradeInProps) => (
  <View style={styles.row}>
    <LinePicture line={voucher} />
    <Text variant="body" style={styles.text}>
      {voucher.name} pentru {productName}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SIZE},
  text: {flex: 1},
});
