import {StackActions} from '@react-navigation/native';
import {useRef} from 'react';

import {useOnReturn} from '@/components/Screen/useOnReturn';
import {useFeatureFlag} from '@/config/featureFlags';
import {isVirtualCart} from '@/features/cart/model/cartContents';
import {currentCart} from '@/features/cart/model/currentCart';
import {presetBillingAddress} from '@/features/checkout/billing/billingAddress';
import {isStaff} from '@/features/session/staff';
import type {Customer} from '@/models/customer';
import {navigateTo, openCart} from '@/navigation/navigate';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';
import {updateBillingType} from '@/state/cartSelection/actions';
import {getAuthInfoState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

/** Opens the next checkout step once the shopper is identified and this screen is focused. */
export function useNextCheckoutStep() {
  const store = useAppStore();
  const navigation = useAppNavigation();
  const {getFeatureFlagValue} = useFeatureFlag();
  const isOldCart = getFeatureFlagValue('oldCart');
  const hasBillingStep = getFeatureFlagValue('billingScreen');
  const next = useRef<'step' | 'cart'>(undefined);

  const chooseStep = (customer: Customer | undefined): ScreenRoute => {
    if (isStaff(customer)) {
      // Consultants must select their client first.
      return ScreenRoutes.CartConsultantAuthScreen;
    }
    const isVirtual = isVirtualCart(currentCart());
    if (isVirtual) {
      store.dispatch(updateBillingType('another'));
    }
    if (isOldCart) {
      return isVirtual ? ScreenRoutes.BillingScreen : ScreenRoutes.DeliveryScreen;
    }
    if (customer && (isVirtual || !hasBillingStep)) {
      // `beginCheckoutFlow` does the same for customers who were already signed in.
      presetBillingAddress();
    }
    return isVirtual ? ScreenRoutes.CartBillingScreen : ScreenRoutes.CartDeliveryScreen;
  };

  const openNext = () => {
    const wanted = next.current;
    if (!wanted || !navigation.isFocused()) {
      return;
    }
    next.current = undefined;
    // The cart may have expired meanwhile.
    if (wanted === 'cart' || !currentCart()) {
      openCart();
      return;
    }
    const customer = getAuthInfoState(store.getState())?.customer;
    const step = chooseStep(customer);
    if (customer) {
      // Replaces this screen, so that Back opens the cart.
      navigation.dispatch(StackActions.replace(step));
    } else {
      navigateTo(step);
    }
  };
  useOnReturn(openNext);

  return {
    /** Resets the result of the previous attempt. */
    setNext: (wanted: 'step' | 'cart' | undefined) => {
      next.current = wanted;
    },
    openNext,
  };
}
