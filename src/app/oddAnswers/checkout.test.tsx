/*
 * Hands the checkout screens to drawFromOddAnswers. Four steps share an askForMore that dispatches
 * a cart update. The confirmation takes its params from the answer to an order request, and the
 * payment retry gets a fixed path.
 */
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {ScreenRoutes} from '@/navigation/routes';
import {checkoutScreens} from '@/screens/checkout/checkoutScreens';
import {updateCartStart} from '@/state/cart/actions';
import {store} from '@/state/store';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

const withCart = {askForMore: () => store.dispatch(updateCartStart())};

drawFromOddAnswers(checkoutScreens, {
  [ScreenRoutes.CartDeliveryScreen]: withCart,
  [ScreenRoutes.CartBillingScreen]: withCart,
  [ScreenRoutes.CartPaymentMethodsScreen]: withCart,
  [ScreenRoutes.CartSummaryScreen]: withCart,
  [ScreenRoutes.CartConfirmationScreen]: {
    params: async () => {
      const {order, payment_form_data} = (await orvikAxiosInstance.post('v2/checkout/order', {})).data;
      // The route expects the form under another name than the answer uses.
      return {order, form_data: payment_form_data};
    },
  },
  [ScreenRoutes.AdyenRetryPaymentScreen]: {params: {paymentPath: '/plateste-comanda/2700100'}},
});
