import {useState} from 'react';
import {useSelector} from 'react-redux';

import {useOnReturn} from '@/components/Screen/useOnReturn';
import {CheckoutHeading} from '@/features/checkout/CheckoutHeading';
import {CheckoutStep} from '@/features/checkout/CheckoutStep';
import {useNextStep} from '@/features/checkout/useNextStep';
import {t} from '@/i18n';
import {ScreenRoutes} from '@/navigation/routes';
import {getAddressesState, getCartInfoState} from '@/state/selectors';

import {useSavedAddresses} from './addresses/useSavedAddresses';
import {postDelivery} from './cartPosts';
import {DeliveryMethods} from './delivery/DeliveryMethods';
import {deliveryOfCart, firstDelivery} from './delivery/olderDelivery';
import {useDelivery} from './delivery/useDelivery';
import {useCartMethods} from './useCartMethods';
import {useStillChosen} from './useStillChosen';

/** The delivery step of the older checkout. */
export function DeliveryScreen() {
  const {cart} = useSelector(getCartInfoState);
  const saved = useSelector(getAddressesState);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const delivery = useDelivery(
    isConfirmed && cart?.shipping_address ? deliveryOfCart(cart) : firstDelivery(cart, saved),
  );
  // The cart has the delivery that was confirmed here, or changed in the review step since.
  useOnReturn(() => {
    setIsConfirmed(true);
    delivery.forget();
  });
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
