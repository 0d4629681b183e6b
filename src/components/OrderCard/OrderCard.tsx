/*
 * Turns the fields of an order into labelled rows for CardInfo, which also gets a button unless
 * hasButtonAction is false. The rows are first built for all fields and then filtered by value, so
 * a caller can leave out what it does not know.
 */
import {CardInfo} from '@/components/CardInfo/CardInfo';
import {generateOrderStatusStyle} from '@/components/labels/orderStatus';
import {t} from '@/i18n';
import {useTheme} from '@/theme/useTheme';
import {formatDate} from '@/utils/formatDate';
import {displayLocalCurrencyName, formatProductPrice} from '@/utils/prices';

interface OrderCardProps {
  orderIncrementId?: string | number;
  /** Date and time in the backend's format. */
  orderDate?: string;
  orderShippingCustomer?: string;
  /** Hidden when it is 0 or empty. */
  orderAmount?: string | number;
  orderStatus?: string;
  /**
   * False drops the status row even when there is a status.
   */
  displayStatus?: boolean;
  /**
   * When false, buttonText and buttonAction have no effect.
   */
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
  const {isDark} = useTheme();

  // The order here is the order on the card. The && checks keep missing values away from the
  // formatters: an undefined date stays undefined and an amount of 0 stays 0, and the filter below
  // removes both.
  const rows = [
    {label: t('myAccount:returnProducts:order'), info: orderIncrementId},
    {label: t('myAccount:returnProducts:date'), info: orderDate && formatDate(orderDate)},
    {label: t('myAccount:returnProducts:shippingCustomerName'), info: orderShippingCustomer},
    {
      label: t('myAccount:returnProducts:amount'),
      info: orderAmount && `${formatProductPrice(orderAmount)} ${displayLocalCurrencyName(orderAmount)}`,
    },
    {
      label: t('myAccount:returnProducts:status'),
      info: displayStatus ? orderStatus : undefined,
      infoStyle: orderStatus ? {color: generateOrderStatusStyle(orderStatus, isDark)} : undefined,
    },
  ];

  return (
    <CardInfo
      details={rows.filter(({info}) => !!info)}
      buttonProps={hasButtonAction ? {label: buttonText, onPress: buttonAction} : undefined}
    />
  );
}
