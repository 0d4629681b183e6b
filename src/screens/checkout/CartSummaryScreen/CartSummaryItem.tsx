import {StyleSheet} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {SummaryProductInfo} from '@/features/cart/summary/SummaryProductInfo';
import type {CartLine} from '@/models/cart';
import {DEFAULT_SIZE} from '@/theme/scaling';

export const CartSummaryItem = ({productItem}: {productItem: CartLine}) => (
  <CardFrame style={styles.card}>
    <SummaryProductInfo product={productItem} />
  </CardFrame>
);

const styles = StyleSheet.create({card: {marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE}});
