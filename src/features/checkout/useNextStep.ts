import {useLock} from '@/features/requests/useLock';
import {useAppNavigation} from '@/navigation/routeParams';
import {loadingFinish, loadingStart} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';

type NextStep =
  | 'CartBillingScreen'
  | 'CartPaymentMethodsScreen'
  | 'CartSummaryScreen'
  | 'DeliveryScreen'
  | 'CheckoutStep4'
  | 'CheckoutStep5';

/** Handler of a step's button: saves the choices, then opens the next step. */
export function useNextStep() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const runAlone = useLock();

  return (next: NextStep | (() => NextStep), confirm: () => Promise<boolean>) =>
    runAlone(async () => {
      dispatch(loadingStart());
      const isConfirmed = await confirm();
      dispatch(loadingFinish());
      // Not if the shopper has left the screen meanwhile.
      if (isConfirmed && navigation.isFocused()) {
        navigation.navigate(typeof next === 'function' ? next() : next, undefined);
      }
    });
}
