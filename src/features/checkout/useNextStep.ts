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

/** For the button below a step: opens the next one when the shop has confirmed what was chosen. */
export function useNextStep() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const runAlone = useLock();

  return (next: NextStep | (() => NextStep), confirm: () => Promise<boolean>) =>
    runAlone(async () => {
      dispatch(loadingStart());
      const isConfirmed = await confirm();
      dispatch(loadingFinish());
      // Whoever has gone elsewhere meanwhile stays there.
      if (isConfirmed && navigation.isFocused()) {
        navigation.navigate(typeof next === 'function' ? next() : next, undefined);
      }
    });
}
