import {useSelector} from 'react-redux';

import {CheckoutHeading} from '@/features/checkout/CheckoutHeading';
import {CheckoutStep} from '@/features/checkout/CheckoutStep';
import {useNextStep} from '@/features/checkout/useNextStep';
import {t} from '@/i18n';
import {ScreenRoutes} from '@/navigation/routes';
import {getAddressesState, getCartInfoState} from '@/state/selectors';

import {useSavedAddresses} from './addresses/useSavedAddresses';
import {postDelivery} from './cartPosts';
import {DeliveryMethods} from './delivery/DeliveryMethods';
import {firstDelivery} from './delivery/olderDelivery';
import {useDelivery} from './delivery/useDelivery';
import {useCartMethods} from './useCartMethods';
import {useStillChosen} from './useStillChosen';

/** The delivery step of the older checkout. */
export function DeliveryScreen() {
  const {cart} = useSelector(getCartInfoState);
  const saved = useSelector(getAddressesState);
  const delivery = useDelivery(firstDelivery(cart, saved));
  const isStillChosen = useStillChosen(delivery.chosen);
  const openNext = useNextStep();
  useSavedAddresses();
  useCartMethods();

  const {record} = delivery;
  return (
    <CheckoutStep
      title={t('basket:checkout:titleDeliveryStep')}
      testID="DeliveryScreen"
      progress={0.4}
      canGoOn={record !== undefined}
      onNext={() =>
        record && void openNext(ScreenRoutes.CheckoutStep4, () => isStillChosen(postDelivery(record)))
      }
    >
      <CheckoutHeading>{t('basket:checkout:shippingMethod')}</CheckoutHeading>
      <DeliveryMethods delivery={delivery} />
    </CheckoutStep>
  );
}
