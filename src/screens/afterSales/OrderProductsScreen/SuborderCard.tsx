/*
 * Draws one seller's share of an order: a heading, the suborder number in a frame, and a card for
 * each invoice. The invoices arrive already filtered, so nothing is selected here. An empty list
 * gives a notice in place of the cards, which tells the customer that this part has nothing to
 * return.
 */
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {CardRows} from '@/components/CardInfo/CardRows';
import {VMWarningCard} from '@/components/VMWarningCard/VMWarningCard';
import {t} from '@/i18n';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {InvoiceCard} from './InvoiceCard';
import type {FormattedInvoice, FormattedItem} from './returnInvoices';

interface SuborderCardProps {
  /**
   * Without a name, or with an empty one, the heading is left out.
   */
  seller_name?: string;
  increment_id: string;
  invoices: FormattedInvoice[];
  /**
   * `InvoiceCard` reports only the item; the invoice is added here, because the screen needs both.
   */
  onSelectProduct: (item: FormattedItem, invoice: FormattedInvoice) => void;
}

/** A seller's part of an order, with its invoices. */
export const SuborderCard = ({seller_name, increment_id, invoices, onSelectProduct}: SuborderCardProps) => (
  <View style={styles.part}>
    {!!seller_name && (
      <Text variant="title" accessibilityRole="header">
        {t('myAccount:myOrders:orderDetails:orderedItems', {sellerName: seller_name})}
      </Text>
    )}
    <CardFrame style={styles.number}>
      <CardRows details={[{label: t('myAccount:returnProducts:orderId'), info: increment_id}]} />
    </CardFrame>
    {invoices.length === 0 ? (
      <VMWarningCard
        showIcon={false}
        message="Aceasta comanda nu contine facturi eligibile pentru retur"
        style={styles.nothing}
        textStyle={styles.nothingText}
      />
    ) : (
      invoices.map(invoice => (
        <InvoiceCard
          key={invoice.id}
          id={invoice.id}
          items={invoice.items}
          total={invoice.total}
          onSelectProduct={item => onSelectProduct(item, invoice)}
        />
      ))
    )}
  </View>
);

/**
 * The zero margins are passed to the warning card so that the gap of `part` alone spaces it.
 */
const styles = StyleSheet.create({
  part: {gap: DEFAULT_SIZE},
  number: {paddingVertical: DEFAULT_SIZE, paddingHorizontal: SMALL_SIZE},
  nothing: {marginTop: 0, marginHorizontal: 0},
  nothingText: {textAlign: 'center'},
});
