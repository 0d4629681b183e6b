import {StyleSheet} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import type {CartLine} from '@/models/cart';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {ProductLink} from './ProductLink';
import {SummaryProductInfo} from '../summary/SummaryProductInfo';

/** A line that is about to be ordered. */
export const OrderSummaryItem = ({product}: {product: CartLine}) => (
  <CardFrame style={styles.card}>
    <ProductLink line={product}>
      <SummaryProductInfo withNewPrice product={product} />
    </ProductLink>
  </CardFrame>
);

const styles = StyleSheet.create({card: {marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE}});
