import type {PaymentFormData, PlacedOrder} from '@/models/payments';
import {navigationRef} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {finishOrder} from '@/state/cart/actions';
import {store} from '@/state/store';

/** What the confirmation shows. Without an order it is the one that the card gateway's form has left in the store. */
export type Confirmation = {
  order?: PlacedOrder;
  form_data?: PaymentFormData | null;
  adyenResultCode?: string | null;
  storeConsultantMode?: boolean;
};

/** Opens the confirmation in the checkout's place; there is no way back into it. From then on one can order again. */
export function confirmOrder(confirmation: Confirmation) {
  if (navigationRef.isReady()) {
    navigationRef.reset({
      index: 1,
      routes: [{name: ScreenRoutes.Tab}, {name: ScreenRoutes.CartConfirmationScreen, params: confirmation}],
    });
  }
  store.dispatch(finishOrder());
}
