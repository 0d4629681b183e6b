import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import type {CartVoucher} from '@/models/cart';
import {copyText} from '@/platform/clipboard';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatWrittenDay} from '@/utils/formatDate';

/** What a voucher is worth, for the kinds that the app knows. */
function worthOf({discount_type, discount_value}: CartVoucher): [label: string, value: string] | undefined {
  switch (discount_type) {
    case 4:
      return [t('myAccount:vouchers:valueAvailable'), `${discount_value} Lei`];
    case 5:
      return [t('myAccount:vouchers:valueAvailable'), `${discount_value}%`];
    case 7:
      return [t('myAccount:vouchers:amountAvailable'), `${discount_value} Lei`];
  }
}

async function copyCode(code: string) {
  const isCopied = await copyText(code);
  addMessage(
    isCopied ? t('myAccount:vouchers:copiedSuccessfully') : 'Textul nu a putut fi copiat',
    isCopied ? 'success' : 'error',
  );
}

export function VoucherCard({voucher}: {voucher: CartVoucher}) {
  const {colors} = useTheme();
  const {title, code, expiration_date} = voucher;
  const worth = worthOf(voucher);
  return (
    <CardFrame style={styles.card}>
      <Detail label={t('myAccount:vouchers:description')}>{title}</Detail>
      <View style={styles.code}>
        <Detail isSelectable label={t('myAccount:vouchers:voucherCode')}>
          {code}
        </Detail>
        <VMIconFont
          name="copy"
          size={24}
          color={colors.primaryColor}
          label={`Copiaza codul ${code}`}
          onPress={() => void copyCode(code)}
        />
      </View>
      {worth && <Detail label={worth[0]}>{worth[1]}</Detail>}
      {!!expiration_date && (
        <Detail label={t('myAccount:vouchers:expirationDate')}>{formatWrittenDay(expiration_date)}</Detail>
      )}
    </CardFrame>
  );
}

const Detail = ({
  label,
  isSelectable,
  children,
}: {
  label: string;
  isSelectable?: boolean;
  children: ReactNode;
}) => (
  <View style={styles.detail}>
    <Text variant="caption" tone="muted">
      {label}
    </Text>
    <Text variant="label" numberOfLines={1} selectable={isSelectable} style={styles.value}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  code: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  detail: {flexShrink: 1, flexGrow: 1},
  value: {textTransform: 'uppercase'},
});
