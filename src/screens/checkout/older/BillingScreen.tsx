/*
 * Lets the shopper choose a billing address and posts it before the next step opens.
 * useBillingAddress holds the choice, VMOrderBillingMethods edits it, and openNext receives both
 * the confirmation and the function that names the next route. A virtual cart skips the delivery
 * step.
 */
import {useState} from 'react';
import {useSelector} from 'react-redux';

import {isVirtualCart} from '@/features/cart/model/cartContents';
import {currentCart} from '@/features/cart/model/currentCart';
import {CheckoutHeading} from '@/features/checkout/CheckoutHeading';
import {CheckoutStep} from '@/features/checkout/CheckoutStep';
import {useNextStep} from '@/features/checkout/useNextStep';
import {t} from '@/i18n';
import {openCart} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {getAuthInfoState} from '@/state/selectors';

import {useSavedAddresses} from './addresses/useSavedAddresses';
import {useBillingAddress} from './billing/useBillingAddress';
import {VMOrderBillingMethods} from './billing/VMOrderBillingMethods';
import {postBilling} from './cartPosts';
import {useStillChosen} from './useStillChosen';

/** The first step of the older checkout: the billing address. */
export function BillingScreen() {
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  const {chosen, address, setAddress} = useBillingAddress();
  const isStillChosen = useStillChosen(chosen);
  const openNext = useNextStep();
  // Decided once, at the first render: a guest without an address starts with the form. Choosing
  // or clearing an address later doesn't change it.
  const [opensForm] = useState(!isSignedIn && !address);
  useSavedAddresses();

  // Resolves to false without posting if there is no address. The selection is cleared only after
  // a confirmed post, so it is still there for another attempt if the post isn't confirmed.
  const confirm = async () => {
    const isConfirmed = address !== undefined && (await isStillChosen(postBilling(address)));
    if (isConfirmed) {
      setAddress(undefined);
    }
    return isConfirmed;
  };

  // The next route is passed as a function so that the cart is read when openNext calls it, not
  // when the screen renders.
  return (
    <CheckoutStep
      title={t('basket:checkout:titleBillingStep')}
      testID="BillingScreen"
      progress={0.2}
      canGoOn={address !== undefined}
      onNext={() =>
        void openNext(
          () => (isVirtualCart(currentCart()) ? ScreenRoutes.CheckoutStep4 : ScreenRoutes.DeliveryScreen),
          confirm,
        )
      }
      onBack={() => {
        // Guests go back to the identification screen.
        if (isSignedIn) {
          openCart();
        }
        // True only if this handler has opened the cart itself; for guests, false leaves going
        // back to the step.
        return isSignedIn;
      }}
    >
      <CheckoutHeading>{t('basket:checkout:billingAddressTitle')}</CheckoutHeading>
      <VMOrderBillingMethods
        selectedAddress={address}
        setSelectedAddress={setAddress}
        opensForm={opensForm}
      />
    </CheckoutStep>
  );
}
