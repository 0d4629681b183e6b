/*
 * Merges the cart screens and the older checkout screens into one map for drawFromOddAnswers. Four
 * checkout steps share one askForMore, which dispatches a cart update; the other screens get no
 * settings.
 */
import {ScreenRoutes} from '@/navigation/routes';
import {cartScreens} from '@/screens/cart/cartScreens';
import {olderCheckoutScreens} from '@/screens/checkout/checkoutScreens';
import {updateCartStart} from '@/state/cart/actions';
import {store} from '@/state/store';
import {drawFromOddAnswers} from '@/testing/drawFromOddAnswers';

const withCart = {askForMore: () => store.dispatch(updateCartStart())};

drawFromOddAnswers(
  {...cartScreens, ...olderCheckoutScreens},
  {
    [ScreenRoutes.DeliveryScreen]: withCart,
    [ScreenRoutes.BillingScreen]: withCart,
    [ScreenRoutes.CheckoutStep4]: withCart,
    [ScreenRoutes.CheckoutStep5]: withCart,
  },
);
