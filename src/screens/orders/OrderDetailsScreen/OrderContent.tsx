import {ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {VMButton} from '@/components/VMButton/VMButton';
import {
  getReviewCandidates,
  getUserEligibleForReviews,
} from '@/features/orders/boughtProducts/reviewCandidates';
import {useProductReview} from '@/features/orders/boughtProducts/useProductReview';
import {loadInvoices, orderKey} from '@/features/orders/orderRequests';
import {useRequest} from '@/features/requests/useRequest';
import {AddReviewSheet} from '@/features/reviews/AddReview/AddReviewSheet';
import {t} from '@/i18n';
import type {Order, OrderState} from '@/models/orders';
import {DEFAULT_SIZE, LARGE_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {OrderHeader} from './OrderHeader';
import {OrderSummaryTaxes} from './OrderSummaryTaxes';
import {OrderVendor} from './OrderVendor';
import {TitledCard} from './TitledCard';
import {VMAddressCard} from './VMAddressCard';

const ARRIVED: readonly OrderState[] = ['delivered', 'completed'];

export function OrderContent({order}: {order: Order}) {
  const {bottom} = useSafeAreaInsets();
  const {id, increment_id, status_code, suborders, billing_address, shipping_address} = order;
  const invoices = useRequest([...orderKey(id), 'invoices'], () => loadInvoices(increment_id));
  const skus = order.additional_data?.product_skus ?? [];
  const review = useProductReview(
    id,
    async () => getUserEligibleForReviews(await getReviewCandidates(skus)),
    skus.length > 0 && ARRIVED.includes(status_code),
  );

  return (
    <>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.parts, {paddingBottom: bottom + MEDIUM_SIZE}]}
      >
        <OrderHeader order={order} />
        {suborders?.map(suborder => (
          <OrderVendor
            key={suborder.id}
            order={order}
            suborder={suborder}
            invoices={invoices.isLoading ? undefined : (invoices.data ?? [])}
            starsOf={review.starsOf}
          />
        ))}
        {invoices.hasFailed && (
          <TitledCard title={t('myAccount:myOrders:orderDetails:invoices')}>
            <Text variant="body">Nu am putut prelua facturile comenzii.</Text>
            <VMButton
              look="outlined"
              size="medium"
              accessabilityLabel="Order/RetryInvoices"
              onPress={() => void invoices.reload()}
            >
              {t('misc:retry')}
            </VMButton>
          </TitledCard>
        )}
        <OrderSummaryTaxes order={order} />
        {billing_address && (
          <VMAddressCard
            address={billing_address}
            title={t('myAccount:myOrders:orderDetails:billingAddress')}
          />
        )}
        {shipping_address && (
          <VMAddressCard
            address={shipping_address}
            title={t('myAccount:myOrders:orderDetails:shippingAddress')}
          />
        )}
        <TitledCard title={t('myAccount:myOrders:orderDetails:shippingMethod')}>
          <Text variant="body">{order.shipping_method}</Text>
        </TitledCard>
        <TitledCard title={t('myAccount:myOrders:orderDetails:paymentMethod')}>
          <Text variant="body">{order.payment_method}</Text>
        </TitledCard>
      </ScrollView>
      <AddReviewSheet {...review.sheet} />
    </>
  );
}

const styles = StyleSheet.create({parts: {gap: LARGE_SIZE, padding: DEFAULT_SIZE}});
