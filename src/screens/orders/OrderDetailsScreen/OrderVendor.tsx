import {StyleSheet, View} from 'react-native';

import {CardInfo} from '@/components/CardInfo/CardInfo';
import {generateOrderStatusStyle} from '@/components/labels/orderStatus';
import {SGR_TAX_CODE} from '@/constants/constants';
import {ProductCardMyOrder} from '@/features/orders/boughtProducts/ProductCardMyOrder';
import type {Stars} from '@/features/orders/boughtProducts/useProductReview';
import {t} from '@/i18n';
import type {Invoice, Order, OrderItem, OrderState, Suborder} from '@/models/orders';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {InvoiceCard, PendingInvoiceCard} from './InvoiceCard';
import {OrderSummary} from './OrderSummary';
import {getSuborderInvoices} from './orderTotals';
import {SellerReview} from './SellerReview';
import {SgrCard} from './SgrCard';

/** States of orders that are neither paid nor to be paid on delivery. */
const WITHOUT_INVOICE: readonly OrderState[] = ['pending_payment', 'on_hold', 'canceled'];

interface OrderVendorProps {
  order: Order;
  suborder: Suborder;
  /** The invoices of the whole order; undefined while they load. */
  invoices: Invoice[] | undefined;
  starsOf: (product: OrderItem) => Stars;
}

/** What was bought from one seller. */
export function OrderVendor({order, suborder, invoices, starsOf}: OrderVendorProps) {
  const {isDark} = useTheme();
  const {seller_id, seller_name, status, status_code, items} = suborder;
  const {split_shipping = [], reserve_last_product_on_shelf_user_agreement} = order.additional_data ?? {};

  return (
    <View testID={`Order/Seller/${seller_id}`} style={styles.parts}>
      <Text variant="heading" accessibilityRole="header">
        {t('myAccount:myOrders:orderDetails:orderedItems', {sellerName: seller_name})}
      </Text>
      <CardInfo
        details={[
          {
            label: t('myAccount:returnProducts:status'),
            info: status,
            infoStyle: {color: generateOrderStatusStyle(status, isDark)},
          },
        ]}
      />
      {items.map(item => (
        <BoughtItem
          key={item.id}
          item={item}
          stars={starsOf(item)}
          showExposedProductNotice={Boolean(reserve_last_product_on_shelf_user_agreement)}
        />
      ))}
      <OrderSummary
        suborder={suborder}
        shippingTaxes={split_shipping.filter(({seller}) => seller === seller_id)}
      />
      {invoices
        ? getSuborderInvoices(invoices, seller_id).map(invoice => (
            <InvoiceCard key={invoice.id} invoice={invoice} />
          ))
        : !WITHOUT_INVOICE.includes(status_code) && <PendingInvoiceCard />}
      <SellerReview suborder={suborder} />
    </View>
  );
}

interface BoughtItemProps {
  item: OrderItem;
  stars: Stars;
  showExposedProductNotice: boolean;
}

/** A product, and the deposit for its packaging. */
function BoughtItem({item, ...card}: BoughtItemProps) {
  const deposit = item.additional_data.taxes?.find(({code}) => code === SGR_TAX_CODE);
  return (
    <>
      <ProductCardMyOrder product={item} {...card} />
      {deposit && <SgrCard sgrTax={deposit} />}
    </>
  );
}

const styles = StyleSheet.create({parts: {gap: DEFAULT_SIZE}});
