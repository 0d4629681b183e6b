/*
 * Presets the checkout's choices in the store before its first screen opens, and leaves the
 * navigation to the caller, which gets the route to open. The cart's contents decide between two
 * paths: one presets billing only, the other sets the delivery address first.
 */
import {isFeatureOn} from '@/config/featureFlags';
import {isVirtualCart} from '@/features/cart/model/cartContents';
import {currentCart} from '@/features/cart/model/currentCart';
import {ScreenRoutes} from '@/navigation/routes';
import {updateBillingType} from '@/state/cartSelection/actions';
import {store} from '@/state/store';

import {presetBillingAddress} from './billing/billingAddress';
import {setDeliveryAddress} from './delivery/setDeliveryAddress';

/** Initialises the checkout's choices from the cart. Returns the first step: virtual goods have no delivery. */
export function prepareFirstStep() {
  if (isVirtualCart(currentCart())) {
    store.dispatch(updateBillingType('another'));
    presetBillingAddress();
    return ScreenRoutes.CartBillingScreen;
  }
  setDeliveryAddress();
  // With the flag on, nothing is preset for billing here on the delivery path.
  if (!isFeatureOn('billingScreen')) {
    presetBillingAddress();
  }
  return ScreenRoutes.CartDeliveryScreen;
}
