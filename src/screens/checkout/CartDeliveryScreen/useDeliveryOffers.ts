import {useSelector} from 'react-redux';

import {deliveryOffers} from '@/features/checkout/delivery/deliveryOffers';
import {getCartInfoState, getCartSelection} from '@/state/selectors';

/** The delivery methods available for the current cart. */
export const useDeliveryOffers = () =>
  deliveryOffers(useSelector(getCartInfoState).cart, useSelector(getCartSelection).allPaymentMethods);
