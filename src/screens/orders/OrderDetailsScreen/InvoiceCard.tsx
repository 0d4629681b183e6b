import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {CardInfoAction} from '@/components/CardInfo/CardInfoAction';
import {CardRows} from '@/components/CardInfo/CardRows';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {CopyableNumber} from '@/features/orders/CopyableNumber';
import {DownloadIcon} from '@/features/orders/DownloadIcon';
import {useInvoicePdf} from '@/features/orders/useInvoicePdf';
import {t} from '@/i18n';
import type {Invoice} from '@/models/orders';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatDate} from '@/utils/formatDate';

/** An invoice with its transport, and its PDF. */
export function InvoiceCard({invoice}: {invoice: Invoice}) {
  const {colors, roles} = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const {openInvoice, isOpening} = useInvoicePdf('online');

  return (
    <CardFrame>
      <Touchable
        aria-expanded={isOpen}
        testID={`Order/Invoice/${invoice.id}`}
        style={styles.head}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text variant="body" style={styles.title}>
          {t('myAccount:returnProducts:invoiceAndAwb')}
        </Text>
        <Text variant="label">{invoice.id}</Text>
        <VMIconFont name={isOpen ? 'minus' : 'plus'} size={20} color={colors.primaryColor} />
      </Touchable>
      {isOpen && (
        <>
          <View style={[styles.details, {borderTopColor: roles.divider}]}>
            <CardRows
              details={[
                {label: t('myAccount:returnProducts:date'), info: formatDate(invoice.date)},
                {label: t('myAccount:myOrders:orderDetails:online'), info: invoice.online ? 'Da' : 'Nu'},
              ]}
            />
            <Transports invoice={invoice} />
            <CardRows
              details={[{label: t('myAccount:myOrders:orderDetails:totalInvoice'), info: invoice.total}]}
            />
          </View>
          {!!invoice.id && !!invoice.token && (
            <CardInfoAction
              label={t('myAccount:myOrders:orderDetails:downloadInvoice')}
              spokenLabel={`Descarca factura ${invoice.id}`}
              Icon={DownloadIcon}
              loading={isOpening}
              onPress={() => openInvoice(invoice)}
            />
          )}
        </>
      )}
    </CardFrame>
  );
}

/** Keeps the place of an invoice that is loading. */
export const PendingInvoiceCard = () => (
  <CardFrame style={styles.head}>
    <Text variant="body" style={styles.title}>
      {t('myAccount:returnProducts:invoiceAndAwb')}
    </Text>
    <SkeletonContent isOnSurface isLoading layout={[{width: 80, height: 20}]} />
  </CardFrame>
);

/** The transport numbers, each with its state. */
function Transports({invoice: {awb_number, awb_status = '', awb_carrier}}: {invoice: Invoice}) {
  const states = awb_status.split(',');
  return awb_number ? (
    <View style={styles.transports}>
      <Text variant="body">{t('myAccount:myOrders:orderDetails:awb')}</Text>
      {awb_number.split(',').map((number, position) => (
        <View key={position}>
          <View style={styles.transport}>
            <CopyableNumber name="numarul AWB">{number}</CopyableNumber>
            <Text variant="label" style={styles.state}>
              {states[position]}
            </Text>
          </View>
          <Text variant="body" style={styles.carrier}>
            {awb_carrier}
          </Text>
        </View>
      ))}
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    paddingVertical: DEFAULT_SIZE,
    paddingHorizontal: SMALL_SIZE,
  },
  title: {flex: 1},
  details: {gap: SMALL_SIZE, paddingVertical: DEFAULT_SIZE, paddingHorizontal: SMALL_SIZE, borderTopWidth: 1},
  transports: {gap: SMALL_SIZE},
  transport: {flexDirection: 'row', justifyContent: 'space-between', gap: SMALL_SIZE},
  state: {flexShrink: 1, textAlign: 'right'},
  carrier: {textAlign: 'right'},
});
