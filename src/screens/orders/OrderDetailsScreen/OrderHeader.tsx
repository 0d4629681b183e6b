import {StyleSheet, View} from 'react-native';

import {OrderCard} from '@/components/OrderCard/OrderCard';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import type {Order} from '@/models/orders';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {useReorder} from './useReorder';

/** The order's number, date and total, and the button to order the same again. */
export function OrderHeader({order}: {order: Order}) {
  const {canReorder, reorder} = useReorder(order);
  return (
    <View style={styles.parts}>
      <OrderCard
        orderIncrementId={order.increment_id}
        orderDate={order.registered_at}
        orderAmount={order.grand_total}
        displayStatus={false}
        hasButtonAction={false}
      />
      <VMButton
        look="filled"
        size="medium"
        disabled={!canReorder}
        accessabilityLabel="Order/Reorder"
        onPress={reorder}
      >
        {t('myAccount:myOrders:buttons:orderAgain')}
      </VMButton>
    </View>
  );
}

const styles = StyleSheet.create({parts: {gap: DEFAULT_SIZE}});
