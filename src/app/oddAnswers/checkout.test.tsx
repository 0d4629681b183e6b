import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {ScreenRoutes} from '@/navigation/routes';
import {cartScreens} from '@/screens/cart/cartScreens';
import {checkoutScreens} from '@/screens/checkout/checkoutScreens';
import {updateCartStart} from '@/state/cart/actions';
import {store} from '@/state/store';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

const withCart = {askForMore: () => store.dispatch(updateCartStart())};

drawFromOddAnswers(
  {...cartScreens, ...checkoutScreens},
  {
    [ScreenRoutes.CartDeliveryScreen]: withCart,
    [ScreenRoutes.CartBillingScreen]: withCart,
    [ScreenRoutes.CartPaymentMethodsScreen]: withCart,
    [ScreenRoutes.CartSummaryScreen]: withCart,
    [ScreenRoutes.CartConfirmationScreen]: {
      params: async () => {
        const {order, payment_form_data} = (await orvikAxiosInstance.post('v2/checkout/order', {})).data;
        return {order, form_data: payment_form_data};
      },
    },
    [ScreenRoutes.DeliveryScreen]: withCart,
    [ScreenRoutes.BillingScreen]: withCart,
    [ScreenRoutes.CheckoutStep4]: withCart,
    [ScreenRoutes.CheckoutStep5]: withCart,
    [ScreenRoutes.AdyenRetryPaymentScreen]: {params: {paymentPath: '/plateste-comanda/2700100'}},
  },
);
