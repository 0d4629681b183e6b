import {useSelector} from 'react-redux';

import {useRequest} from '@/features/requests/useRequest';
import {storesWithProduct} from '@/features/stores/storesWithProduct';
import type {Store} from '@/models/stores';
import {getCartInfoState, getStoresInfoState} from '@/state/selectors';

import {isPickupStore} from './deliveryOffers';

/**
 * The stores where the cart can be picked up; undefined while they load. For a reservation of a single product they
 * include its stock.
 */
export function useStoreCandidates(type: 'ship_to_store' | 'reservation'): Store[] | undefined {
  const {cart} = useSelector(getCartInfoState);
  const stores = useSelector(getStoresInfoState);
  const lines = Object.values(cart?.cart_items ?? {});
  const sku = lines.length === 1 ? lines[0].sku : '';
  const {data: stocked, isLoading} = useRequest(['storesWithProduct', sku], () => storesWithProduct(sku), {
    isEnabled: type === 'reservation' && sku !== '',
  });
  if (isLoading) {
    return undefined;
  }
  const isAvailableStore = (store: Store) => isPickupStore(store, type, cart);
  const withStock = type === 'reservation' ? (stocked?.filter(isAvailableStore) ?? []) : [];
  if (withStock.length > 0) {
    return withStock;
  }
  return stores.length > 0 ? stores.filter(isAvailableStore) : undefined;
}
