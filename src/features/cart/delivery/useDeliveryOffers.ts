import {useSelector} from 'react-redux';

import {getCartInfoState, getCartSelection} from '@/state/selectors';

import {deliveryOffers} from './deliveryOffers';

/** How the present cart can reach the customer. */
export const useDeliveryOffers = () =>
  deliveryOffers(useSelector(getCartInfoState).cart, useSelector(getCartSelection).allPaymentMethods);
