/*
 * Hands the after-sales screens to drawFromOddAnswers, with route params for four of them. Those
 * params are async functions that fetch the first page of a list and take its first entry, so the
 * ids come from the gateway's answer instead of being fixed here.
 */
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {ScreenRoutes} from '@/navigation/routes';
import {afterSalesScreens} from '@/screens/afterSales/afterSalesScreens';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

drawFromOddAnswers(afterSalesScreens, {
  [ScreenRoutes.InitiateRequestDetailsScreen]: {
    params: async () => {
      const {data} = await orvikAxiosInstance.get('/rma/requests?page_no=1');
      // An empty page gives an undefined requestId instead of throwing here.
      return {requestId: data.data.items[0]?.id};
    },
  },
  [ScreenRoutes.OrderProductsScreen]: {
    params: async () => {
      const {data} = await orvikAxiosInstance.get('/rma/eligible?page_no=1');
      const order = data.data.items[0]?.order_id;
      // The same order_id fills both order fields.
      return {orderId: order, orderIncrementId: order, source: 'online'};
    },
  },
  [ScreenRoutes.MyServiceDetailsScreen]: {
    params: async () => {
      const {data} = await orvikAxiosInstance.get('service/requests?page_no=1');
      return {itemId: data.data.items[0]?.id};
    },
  },
  [ScreenRoutes.MyServiceFormProductScreen]: {
    params: async () => {
      const {data} = await orvikAxiosInstance.get('service/eligible?page_no=1');
      return {item: data.data.items[0]};
    },
  },
});
