import {addErpServices} from '@/features/cart/changes/cartSettings';
import {currentCart, currentChoices} from '@/features/cart/model/currentCart';
import {
  resetCartSelection,
  updateDeliveryMethod,
  updateDeliveryStore,
  updatePlannedShippingDate,
} from '@/state/cartSelection/actions';
import {store} from '@/state/store';

/**
 * Removes what a consultant has chosen for the previous client. The backend's cart keeps the addresses, the planned day
 * and the payment method until the next ones are saved, but they aren't preselected for another client.
 * `isCorrected`: the same client has another phone number. Only the way of delivery stays: addresses contain the number.
 */
export async function forgetClient(isCorrected = false) {
  const {type, store: chosen, plannedShippingDate} = currentChoices().deliveryMethod;
  store.dispatch(resetCartSelection());
  if (isCorrected) {
    store.dispatch(updateDeliveryMethod(type));
    store.dispatch(updateDeliveryStore(chosen));
    store.dispatch(updatePlannedShippingDate(plannedShippingDate));
  }
  const services = currentCart()?.shipping_services?.filter(({selected}) => selected) ?? [];
  for (const {charge_code, seller_id, carrier} of services) {
    await addErpServices({service: {charge_code, seller_id, carrier: carrier?.[0] ?? null}});
  }
}
