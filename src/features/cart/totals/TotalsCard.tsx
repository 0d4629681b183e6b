import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {t} from '@/i18n';
import type {Num} from '@/models/common';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {TotalRow} from './TotalRow';

interface TotalsCardProps {
  title: string;
  total: Num | undefined;
  testID: string;
  totalTestID: string;
  /** The charges that make up the total, each a `CostRow`. */
  children: ReactNode;
}

/** A card with the charges of an order and their total. */
export function TotalsCard({title, total, testID, totalTestID, children}: TotalsCardProps) {
  return (
    <View testID={testID}>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <CardFrame style={styles.card}>
        {children}
        <TotalRow label={t('basket:checkout:costTotal')}>
          <ProductPrice sellingPrice={total} testID={totalTestID} style={styles.amount} />
        </TotalRow>
      </CardFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {marginBottom: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
  card: {gap: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE},

  amount: {flexGrow: 0, flexShrink: 0, flexBasis: 'auto'},
});
