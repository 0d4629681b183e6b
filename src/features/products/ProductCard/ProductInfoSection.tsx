/*
 * Sets the margins around ProductLines and decides which of its optional lines may appear. A line
 * is suppressed by passing undefined for it, and the other props go through unchanged.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {ProductLines} from '@/features/products/cardParts/ProductLines';
import {PlainView} from '@/theme/plainElements';

interface ProductInfoSectionProps {
  description?: string;
  onPressName?: () => void;
  disabled?: boolean;
  inHistory: boolean;
  inCompare: boolean;
  stockLine: ReactNode;
  productSKU?: string;
  isPrepayProduct: boolean;
  rating?: number;
  numberOfReviews?: number;
  variationInfoText?: string;
}

export function ProductInfoSection({
  inHistory,
  inCompare,
  isPrepayProduct,
  stockLine,
  rating,
  ...lines
}: ProductInfoSectionProps) {
  // Either flag removes both stock and rating. A prepay product with a rating of 4.5 and neither
  // flag keeps its stock line and loses just the rating.
  const nameOnly = inHistory || inCompare;
  return (
    <PlainView style={styles.section}>
      <ProductLines
        {...lines}
        stockLine={nameOnly ? undefined : stockLine}
        rating={nameOnly || isPrepayProduct ? undefined : rating}
      />
    </PlainView>
  );
}

const styles = StyleSheet.create({section: {marginTop: 15, marginHorizontal: 10}});
