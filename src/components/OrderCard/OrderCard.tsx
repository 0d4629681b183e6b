import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {CardInfoAction} from '@/components/CardInfo/CardInfoAction';
import {generateOrderStatusStyle} from '@/components/labels/orderStatus';
import {t} from '@/i18n';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatDate} from '@/utils/formatDate';
import {displayLocalCurrencyName, formatProductPrice} from '@/utils/prices';

interface OrderCardProps {
  orderId?: string | number;
  orderIncrementId?: string | number;
  /** Date and time in the backend's format. */
  orderDate?: string;
  orderShippingCustomer?: string;
  /** Hidden when it is 0 or empty. */
  orderAmount?: string | number;
  orderStatus?: string;
  displayStatus?: boolean;
  hasButtonAction?: boolean;
  buttonText?: string;
  buttonAction?: () => void;
}

/** The summary of an order. Empty values have no row. */
export function OrderCard({
  orderIncrementId,
  orderDate,
  orderShippingCustomer,
  orderAmount,
  orderStatus,
  displayStatus = true,
  hasButtonAction = true,
  buttonText,
  buttonAction,
}: OrderCardProps) {
  const {colors, isDark} = useTheme();

  const rows = [
    {label: t('myAccount:returnProducts:order'), value: orderIncrementId},
    {label: t('myAccount:returnProducts:date'), value: orderDate && formatDate(orderDate)},
    {label: t('myAccount:returnProducts:shippingCustomerName'), value: orderShippingCustomer},
    {
      label: t('myAccount:returnProducts:amount'),
      value: orderAmount && `${formatProductPrice(orderAmount)} ${displayLocalCurrencyName(orderAmount)}`,
    },
    {
      label: t('myAccount:returnProducts:status'),
      value: displayStatus && orderStatus,
      color: orderStatus && generateOrderStatusStyle(orderStatus, isDark),
    },
  ].filter(({value}) => !!value);

  return (
    <CardFrame>
      <View style={styles.rows}>
        {rows.map(({label, value, color}) => (
          <View key={label} style={styles.row}>
            <Text variant="body" style={styles.label}>
              {label}
            </Text>
            <Text style={[styles.value, {color: color || colors.textColor}]}>{value}</Text>
          </View>
        ))}
      </View>
      {hasButtonAction && <CardInfoAction label={buttonText} onPress={buttonAction} />}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  rows: {paddingTop: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE},
  row: {flexDirection: 'row', paddingVertical: 5},
  label: {flex: 1.5},
  value: {flex: 3, fontFamily: fonts.boldFont, fontSize: 14, lineHeight: 20, textAlign: 'right'},
});
