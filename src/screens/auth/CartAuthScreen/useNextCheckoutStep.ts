import {StackActions} from '@react-navigation/native';
import {useRef} from 'react';

import {useOnReturn} from '@/components/Screen/useOnReturn';
import {useFeatureFlag} from '@/config/featureFlags';
import {isVirtualCart} from '@/features/cart/cartContents';
import {presentCart} from '@/features/cart/presentCart';
import {isStaff} from '@/features/session/staff';
import {navigateTo} from '@/navigation/navigate';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes, type ScreenRoute} from '@/navigation/routes';
import {updateBillingType} from '@/state/cartSelection/actions';
import {getAuthInfoState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

/** Opens the checkout's next step once the shopper is known: at once, or when this screen is in front again. */
export function useNextCheckoutStep() {
  const store = useAppStore();
  const navigation = useAppNavigation();
  const isOldCart = useFeatureFlag().getFeatureFlagValue('oldCart');
  const isShopperKnown = useRef(false);

  const chooseStep = (): ScreenRoute => {
    if (isStaff(getAuthInfoState(store.getState())?.customer)) {
      // Consultants don't buy for themselves: the client comes first.
      return ScreenRoutes.CartConsultantAuthScreen;
    }
    if (isVirtualCart(presentCart())) {
      store.dispatch(updateBillingType('another'));
      return isOldCart ? ScreenRoutes.BillingScreen : ScreenRoutes.CartBillingScreen;
    }
    return isOldCart ? ScreenRoutes.DeliveryScreen : ScreenRoutes.CartDeliveryScreen;
  };

  const openIfKnown = () => {
    if (!isShopperKnown.current || !navigation.isFocused() || !presentCart()) {
      return;
    }
    isShopperKnown.current = false;
    const step = chooseStep();
    if (getAuthInfoState(store.getState())) {
      // In this screen's place: nobody signs in twice, so Back leads to the cart.
      navigation.dispatch(StackActions.replace(step));
    } else {
      navigateTo(step);
    }
  };
  useOnReturn(openIfKnown);

  return {
    /** Each new attempt begins with false: what was refused must not lead on. */
    setShopperKnown: (isKnown: boolean) => {
      isShopperKnown.current = isKnown;
    },
    openIfKnown,
  };
}
