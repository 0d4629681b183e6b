import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import type {StockStyle} from '@/components/labels/stock';
import {ProductLines} from '@/features/products/cardParts/ProductLines';
import {PlainView} from '@/theme/plainElements';

interface ProductInfoSectionProps {
  description?: string;
  onPressName?: () => void;
  disabled?: boolean;
  inHistory: boolean;
  inCompare: boolean;
  stockIcon: ReactNode;
  stockStyle: StockStyle;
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
  stockStyle,
  rating,
  ...lines
}: ProductInfoSectionProps) {
  const nameOnly = inHistory || inCompare;
  return (
    <PlainView style={styles.section}>
      <ProductLines
        {...lines}
        stockStyle={nameOnly ? undefined : stockStyle}
        rating={nameOnly || isPrepayProduct ? undefined : rating}
      />
    </PlainView>
  );
}

const styles = StyleSheet.create({section: {marginTop: 15, marginHorizontal: 10}});
