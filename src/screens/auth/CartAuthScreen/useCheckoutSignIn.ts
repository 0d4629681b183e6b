import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useSignInSteps} from '@/features/session/useSignInSteps';
import {reportAppActivity, useUser} from '@/features/session/useUser';
import type {Customer} from '@/models/customer';
import {openCart} from '@/navigation/navigate';
import {clearCartStart} from '@/state/cart/actions';
import {useAppDispatch} from '@/state/storeHooks';

import {getCart, getUserAddresses} from './checkoutData';

/** `onSignedIn` is called with whether the cart contains more than before. */
export function useCheckoutSignIn(onSignedIn: (customer: Customer, hasCartChanged: boolean) => void) {
  const dispatch = useAppDispatch();
  const addMessage = useAddMessage();
  const {getCustomerAtCheckout} = useUser();
  return useSignInSteps({
    source: 'checkout',
    enter: async ({hasCartChanged, isDirect}) => {
      if (isDirect) {
        reportAppActivity();
      }
      await getUserAddresses();
      const cart = await getCart();
      const customer = await getCustomerAtCheckout();
      if (customer && cart === undefined) {
        // The guest's cart is no longer valid. The cart screen can load the customer's one.
        dispatch(clearCartStart());
        addMessage('Cosul tau nu a putut fi incarcat. Te rugam sa reincerci.');
        openCart();
      } else if (customer) {
        onSignedIn(customer, hasCartChanged);
      }
      return customer !== undefined;
    },
  });
}
