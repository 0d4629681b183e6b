import {useSelector} from 'react-redux';

import {getCartInfoState, getCartSelection} from '@/state/selectors';

import {deliveryOffers} from './deliveryOffers';

/** The delivery methods available for the current cart. */
export const useDeliveryOffers = () =>
  deliveryOffers(useSelector(getCartInfoState).cart, useSelector(getCartSelection).allPaymentMethods);
