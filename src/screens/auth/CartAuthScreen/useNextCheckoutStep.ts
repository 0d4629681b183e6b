import {StackActions} from '@react-navigation/native';
import {useRef} from 'react';

import {useOnReturn} from '@/components/Screen/useOnReturn';
import {useFeatureFlag} from '@/config/featureFlags';
import {isVirtualCart} from '@/features/cart/model/cartContents';
import {presetBillingAddress} from '@/features/cart/delivery/invoiceAddress';
import {presentCart} from '@/features/cart/model/presentCart';
import {isStaff} from '@/features/session/staff';
import type {Customer} from '@/models/customer';
import {navigateTo, openCart} from '@/navigation/navigate';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';
import {updateBillingType} from '@/state/cartSelection/actions';
import {getAuthInfoState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

/** Opens the checkout's next step once the shopper is known: at once, or when this screen is in front again. */
export function useNextCheckoutStep() {
  const store = useAppStore();
  const navigation = useAppNavigation();
  const {getFeatureFlagValue} = useFeatureFlag();
  const isOldCart = getFeatureFlagValue('oldCart');
  const hasBillingStep = getFeatureFlagValue('billingScreen');
  const next = useRef<'step' | 'cart'>(undefined);

  const chooseStep = (customer: Customer | undefined): ScreenRoute => {
    if (isStaff(customer)) {
      // Consultants don't buy for themselves: the client comes first.
      return ScreenRoutes.CartConsultantAuthScreen;
    }
    const isVirtual = isVirtualCart(presentCart());
    if (isVirtual) {
      store.dispatch(updateBillingType('another'));
    }
    if (isOldCart) {
      return isVirtual ? ScreenRoutes.BillingScreen : ScreenRoutes.DeliveryScreen;
    }
    if (customer && (isVirtual || !hasBillingStep)) {
      // As for a customer who was signed in before the checkout began.
      presetBillingAddress();
    }
    return isVirtual ? ScreenRoutes.CartBillingScreen : ScreenRoutes.CartDeliveryScreen;
  };

  const openNext = () => {
    const wanted = next.current;
    if (!wanted || !navigation.isFocused() || !presentCart()) {
      return;
    }
    next.current = undefined;
    if (wanted === 'cart') {
      openCart();
      return;
    }
    const customer = getAuthInfoState(store.getState())?.customer;
    const step = chooseStep(customer);
    if (customer) {
      // In this screen's place: nobody signs in twice, so Back leads to the cart.
      navigation.dispatch(StackActions.replace(step));
    } else {
      navigateTo(step);
    }
  };
  useOnReturn(openNext);

  return {
    /** Each new attempt begins with nothing: what was refused must not lead on. */
    setNext: (wanted: 'step' | 'cart' | undefined) => {
      next.current = wanted;
    },
    openNext,
  };
}
