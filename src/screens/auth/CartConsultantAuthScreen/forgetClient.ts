import {addErpServices} from '@/features/cart/changes/cartSettings';
import {currentCart} from '@/features/cart/model/currentCart';
import {resetCartSelection} from '@/state/cartSelection/actions';
import {store} from '@/state/store';

/**
 * Removes what a consultant has chosen for the previous client. The backend's cart keeps the addresses, the planned day
 * and the payment method until the next ones are saved, but they aren't preselected for another client.
 */
export async function forgetClient() {
  store.dispatch(resetCartSelection());
  const services = currentCart()?.shipping_services?.filter(({selected}) => selected) ?? [];
  for (const {charge_code, seller_id, carrier} of services) {
    await addErpServices({service: {charge_code, seller_id, carrier: carrier?.[0] ?? null}});
  }
}
