import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {t} from '@/i18n';
import type {Num} from '@/models/common';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface TotalsCardProps {
  title: string;
  total: Num | undefined;
  testID: string;
  totalTestID: string;
  /** The charges that make up the total, each a `CostRow`. */
  children: ReactNode;
}

/** What an order costs, and of what that is made up. */
export function TotalsCard({title, total, testID, totalTestID, children}: TotalsCardProps) {
  const {roles} = useTheme();
  return (
    <View testID={testID}>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <CardFrame style={styles.card}>
        {children}
        <View accessible style={[styles.total, {borderTopColor: roles.divider}]}>
          <Text variant="heading">{t('basket:checkout:costTotal')}</Text>
          <ProductPrice sellingPrice={total} testID={totalTestID} style={styles.amount} />
        </View>
      </CardFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {marginBottom: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
  card: {gap: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: SMALL_SIZE,
    borderTopWidth: 1,
  },
  amount: {flexGrow: 0, flexShrink: 0, flexBasis: 'auto'},
});
