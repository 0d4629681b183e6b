import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {ProductPreview, type ProductPreviewProps} from '@/components/ProductPreview/ProductPreview';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {CardInfoAction, type CardInfoActionProps} from './CardInfoAction';
import {CardRows, type CardInfoDetail} from './CardRows';

interface CardInfoProps {
  details: readonly CardInfoDetail[];
  /** The product that the card is about, above the rows. */
  headerProps?: {title?: string; source?: string; onHeaderPress?: () => void};
  /** A product that belongs to the record, below the rows. */
  product?: ProductPreviewProps;
  /** Further content below the product, such as more rows, a button or a form. */
  children?: ReactNode;
  /** Adds a pressable row at the bottom. */
  buttonProps?: Omit<CardInfoActionProps, 'loading'>;
  /** Shows a spinner over that row. */
  loading?: boolean;
}

/** The card of a record, such as an order, a return or a reservation. Lines separate its parts. */
export function CardInfo({
  details,
  headerProps,
  product,
  children,
  buttonProps,
  loading = false,
}: CardInfoProps) {
  const {roles} = useTheme();
  const lineAbove = [styles.part, styles.lineAbove, {borderTopColor: roles.innerDivider}];

  return (
    <CardFrame>
      {headerProps && (
        <View style={[styles.part, styles.header, {borderBottomColor: roles.innerDivider}]}>
          <ProductPreview
            name={headerProps.title}
            image={headerProps.source}
            imageSide={48}
            onPress={headerProps.onHeaderPress}
          />
        </View>
      )}
      <CardRows details={details} style={styles.part} />
      {product && (
        <View style={lineAbove}>
          <ProductPreview {...product} />
        </View>
      )}
      {!!children && <View style={lineAbove}>{children}</View>}
      {buttonProps && <CardInfoAction {...buttonProps} loading={loading} />}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  part: {paddingVertical: DEFAULT_SIZE, paddingHorizontal: SMALL_SIZE},
  header: {paddingVertical: SMALL_SIZE, borderBottomWidth: 1},
  lineAbove: {borderTopWidth: 1},
});
