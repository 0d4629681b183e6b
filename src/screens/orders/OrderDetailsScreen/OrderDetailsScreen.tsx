import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {loadOrder, orderKey} from '@/features/orders/orderRequests';
import {useRequest} from '@/features/requests/useRequest';
import {t} from '@/i18n';
import {useRouteParams} from '@/navigation/routeParams';

import {OrderContent} from './OrderContent';
import {SkeletonOrdersDetails} from './SkeletonOrdersDetails';

/** An online order, seller by seller. */
export function OrderDetailsScreen() {
  const {orderId = ''} = useRouteParams<'OrderDetailsScreen'>() ?? {};
  const {data: order, hasFailed, reload} = useRequest(orderKey(orderId), () => loadOrder(orderId));

  return (
    <Screen
      hidesTabBar
      title={t('myAccount:myOrders:orderDetails:title')}
      testID="Order"
      headerProps={{showSearchIcon: false}}
    >
      {order ? (
        // A page of the shop can lead from one order to another on the same screen.
        <OrderContent key={order.id} order={order} />
      ) : hasFailed ? (
        <LoadFailure message={t('myAccount:offlineOrders:emptyProducts')} onRetry={() => void reload()} />
      ) : (
        <SkeletonOrdersDetails />
      )}
    </Screen>
  );
}
