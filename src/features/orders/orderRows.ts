import type {CardInfoDetail} from '@/components/CardInfo/CardRows';
import {generateOrderStatusStyle} from '@/components/labels/orderStatus';
import {t} from '@/i18n';
import type {InStoreInvoice, Order} from '@/models/orders';
import {formatDate} from '@/utils/formatDate';
import {formatPriceText} from '@/utils/prices';

/** The rows of an online order's card. */
export const getOnlineOrderDetails = (order: Order, isDark: boolean): CardInfoDetail[] => [
  {label: t('myAccount:returnProducts:order'), info: order.increment_id},
  {label: t('myAccount:returnProducts:date'), info: formatDate(order.registered_at)},
  {label: t('myAccount:returnProducts:shippingCustomerName'), info: order.shipping_customer_name},
  {label: t('myAccount:returnProducts:amount'), info: formatPriceText(order.grand_total ?? 0)},
  {
    label: t('myAccount:returnProducts:status'),
    info: order.status,
    infoStyle: {color: generateOrderStatusStyle(order.status, isDark)},
  },
];

/**
 * The rows of a purchase in a store. If it was opened from a web page, only its order number is known. Otherwise an
 * amount that is missing is 0.
 */
export const getOfflineOrderDetails = (purchase: Partial<InStoreInvoice>): CardInfoDetail[] =>
  [
    {label: t('myAccount:offlineOrders:invoiceNumber'), info: purchase.id},
    {label: t('myAccount:returnProducts:date'), info: purchase.date && formatDate(purchase.date)},
    {label: t('myAccount:offlineOrders:amount'), info: purchase.id && formatPriceText(purchase.total ?? 0)},
    {label: t('myAccount:offlineOrders:orderNumber'), info: purchase.increment_id},
    {label: t('myAccount:myOrders:orderDetails:store'), info: purchase.store_name},
  ].map(row => ({...row, isHidden: !row.info}));
