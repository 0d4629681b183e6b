import {StyleSheet, View} from 'react-native';

import {CardInfo} from '@/components/CardInfo/CardInfo';
import {generateOrderStatusStyle} from '@/components/labels/orderStatus';
import {SGR_TAX_CODE} from '@/constants/constants';
import {ProductCardMyOrder} from '@/features/orders/boughtProducts/ProductCardMyOrder';
import {t} from '@/i18n';
import type {Invoice, Order, OrderItem, Suborder} from '@/models/orders';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {InvoiceCard} from './InvoiceCard';
import {OrderSummary} from './OrderSummary';
import {getSuborderInvoices} from './orderTotals';
import {SellerReview} from './SellerReview';
import {SgrCard} from './SgrCard';

interface OrderVendorProps {
  order: Order;
  suborder: Suborder;
  /** Those of the whole order. */
  invoices: Invoice[];
  ratingOf: (sku: string) => ((rating: number) => void) | undefined;
}

/** What was bought from one seller. */
export function OrderVendor({order, suborder, invoices, ratingOf}: OrderVendorProps) {
  const {isDark} = useTheme();
  const {seller_id, seller_name, status, items} = suborder;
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
          onRate={ratingOf(item.product_sku)}
          showExposedProductNotice={Boolean(reserve_last_product_on_shelf_user_agreement)}
        />
      ))}
      <OrderSummary
        suborder={suborder}
        shippingTaxes={split_shipping.filter(({seller}) => seller === seller_id)}
      />
      {getSuborderInvoices(invoices, seller_id).map(invoice => (
        <InvoiceCard key={invoice.id} invoice={invoice} />
      ))}
      <SellerReview orderId={order.id} suborder={suborder} />
    </View>
  );
}

interface BoughtItemProps {
  item: OrderItem;
  onRate: ((rating: number) => void) | undefined;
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
