import {getCart, getUserAddresses} from '@/features/checkout/openedCheckout';
import {useSignInSteps} from '@/features/session/useSignInSteps';
import {reportAppActivity, useUser} from '@/features/session/useUser';
import type {Customer} from '@/models/customer';

/** `onSignedIn` is called with whether the cart contains more than before. */
export function useCheckoutSignIn(onSignedIn: (customer: Customer, hasCartChanged: boolean) => void) {
  const {getCustomerAtCheckout} = useUser();
  return useSignInSteps({
    source: 'checkout',
    enter: async ({hasCartChanged, isDirect}) => {
      if (isDirect) {
        reportAppActivity();
      }
      await getUserAddresses();
      await getCart();
      const customer = await getCustomerAtCheckout();
      if (customer) {
        onSignedIn(customer, hasCartChanged);
      }
      return customer !== undefined;
    },
  });
}
