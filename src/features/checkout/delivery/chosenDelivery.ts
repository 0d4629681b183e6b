import {currentCart, currentChoices} from '@/features/cart/model/currentCart';
import type {CartSelection} from '@/state/cartSelection/types';

import type {Delivery} from './cartAddress';
import {deliveryOffers} from './deliveryOffers';

/** The delivery that the shopper has chosen. The store keeps a regional delivery as an option of a reservation. */
export function chosenDelivery(
  choices: CartSelection['deliveryMethod'],
  showRegionalDelivery: boolean,
): Delivery {
  const {type, store, reserveInStoreOptions} = choices;
  const isRegional =
    type === 'reservation' && showRegionalDelivery && reserveInStoreOptions?.type === 'regional_delivery';
  return isRegional
    ? {type: 'regional_delivery', address: reserveInStoreOptions.address, store}
    : {type, address: choices.address, store, reserveInStoreOptions};
}

export const currentOffers = () => deliveryOffers(currentCart(), currentChoices().allPaymentMethods);

export const currentDelivery = () =>
  chosenDelivery(currentChoices().deliveryMethod, currentOffers().showRegionalDelivery);
