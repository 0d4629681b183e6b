/*
 * Hands the orders screens to drawFromOddAnswers. OrderDetailsScreen takes an order id, the
 * offline one an order object with its increment_id.
 */
import {ScreenRoutes} from '@/navigation/routes';
import {ordersScreens} from '@/screens/orders/ordersScreens';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

drawFromOddAnswers(ordersScreens, {
  [ScreenRoutes.OrderDetailsScreen]: {params: {orderId: 700115}},
  [ScreenRoutes.OfflineOrderDetailsScreen]: {params: {order: {increment_id: 'B40036'}}},
});
