/*
 * Draws one invoice as a card: its number and total on top, then a part for each product with a
 * button to choose it. The card keeps no choice itself. A press hands the whole item to
 * `onSelectProduct`, and the parent decides what follows.
 */
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {CardRows} from '@/components/CardInfo/CardRows';
import {ProductPreview} from '@/components/ProductPreview/ProductPreview';
import {SelectProductButton} from '@/features/returns/SelectProductButton';
import {t} from '@/i18n';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import type {FormattedInvoice, FormattedItem} from './returnInvoices';

interface InvoiceCardProps extends Pick<FormattedInvoice, 'id' | 'items' | 'total'> {
  onSelectProduct: (item: FormattedItem) => void;
}

/** An invoice with the products that can be returned. */
export function InvoiceCard({id, items, total, onSelectProduct}: InvoiceCardProps) {
  // A quantity of 0 or a missing one shows no count. The `!!` matters: without it a bare 0 would
  // be rendered, and React Native does not accept a number outside a `Text`.
  const {roles} = useTheme();
  return (
    <CardFrame>
      <CardRows
        details={[
          {label: t('myAccount:returnProducts:invoice'), info: id},
          {label: 'Total factura', info: total, isHidden: !total},
        ]}
        style={styles.part}
      />
      {items.map(item => (
        <View key={item.id} style={[styles.part, styles.item, {borderTopColor: roles.innerDivider}]}>
          <ProductPreview name={item.item_name} image={item.image_url}>
            {!!item.qty && <Text variant="caption">{item.qty} buc</Text>}
          </ProductPreview>
          <SelectProductButton
            itemId={item.id}
            name={item.item_name}
            testID="OrderProducts/Select"
            onPress={() => onSelectProduct(item)}
          />
        </View>
      ))}
    </CardFrame>
  );
}

/**
 * The line sits above each item, so it also parts the first one from the invoice rows.
 */
const styles = StyleSheet.create({
  part: {paddingVertical: DEFAULT_SIZE, paddingHorizontal: SMALL_SIZE},
  item: {gap: DEFAULT_SIZE, borderTopWidth: 1},
});
