import {StyleSheet} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {t} from '@/i18n';
import type {PlacedOrder} from '@/models/payments';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {formatPriceText} from '@/utils/prices';

/** The bank details for paying by transfer, with buttons to copy them. */
export function OPCard({order}: {order: PlacedOrder}) {
  const transfer = order.payment_method.form_data?.payment_result?.data[0];
  if (!transfer) {
    return null;
  }
  const rows: [label: string, value: string][] = [
    [t('basket:checkout:confirmationBankOP'), transfer.bank_name],
    [t('basket:checkout:confirmationAccountBankOP'), transfer.bank_account],
    [t('basket:checkout:confirmationSwiftCodeOP'), transfer.bank_swift],
    [t('basket:checkout:confirmationBeneficiarOP'), transfer.recipient_name],
    [t('basket:checkout:confirmationCUIOP'), transfer.recipient_vat_id],
    [t('basket:checkout:confirmationNrReferenceOP'), transfer.reference],
  ];
  const total = formatPriceText(order.total);

  return (
    <CardFrame style={styles.card}>
      <Text variant="title" accessibilityRole="header">
        {t('basket:checkout:confirmationTitleOP')}
      </Text>
      <Text variant="body">{t('basket:checkout:confirmationSubtitleOP')}</Text>
      {rows.map(([label, value]) => (
        <Text key={label} variant="body">
          {label}:{' '}
          <Text selectable variant="label">
            {value}
          </Text>
        </Text>
      ))}
      {total !== '' && (
        <Text variant="body">
          {t('basket:checkout:confirmationTotalPlataOP')}: <Text variant="label">{total}</Text>
        </Text>
      )}
    </CardFrame>
  );
}

const styles = StyleSheet.create({card: {alignSelf: 'stretch', gap: SMALL_SIZE, padding: DEFAULT_SIZE}});
