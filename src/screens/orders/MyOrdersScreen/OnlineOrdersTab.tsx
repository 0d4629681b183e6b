import {CardInfo} from '@/components/CardInfo/CardInfo';
import {loadOrdersPage, ordersKey} from '@/features/orders/orderRequests';
import {getOnlineOrderDetails} from '@/features/orders/orderRows';
import {usePagedRequest} from '@/features/requests/usePagedRequest';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {useTheme} from '@/theme/useTheme';

import {OrdersList} from './OrdersList';

export function OnlineOrdersTab() {
  const {isDark} = useTheme();
  const navigation = useAppNavigation();
  const list = usePagedRequest(ordersKey('online'), loadOrdersPage, {idOf: order => order.increment_id});

  return (
    <OrdersList
      list={list}
      keyOf={order => order.increment_id}
      renderItem={order => (
        <CardInfo
          details={getOnlineOrderDetails(order, isDark)}
          buttonProps={{
            label: t('myAccount:myOrders:orderDetails:title'),
            spokenLabel: `Detalii comanda ${order.increment_id}`,
            onPress: () => navigation.navigate(ScreenRoutes.OrderDetailsScreen, {orderId: order.id}),
          }}
        />
      )}
    />
  );
}
