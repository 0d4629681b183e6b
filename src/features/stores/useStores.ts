import {readPublicRequest} from '@/features/requests/readPublicRequest';
import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Store} from '@/models/stores';
import {logFailure} from '@/state/logFailure';
import {store} from '@/state/store';
import {getStoresSuccess} from '@/state/stores/actions';

const KEY = ['stores'];
const FRESH_FOR = 5 * 60_000; // ms

async function loadStores() {
  const {data} = await orvikAxiosInstance.get<{stores: Store[]}>('cms/stores');
  return data.stores;
}

/** The retailer's stores. */
export const useStores = () => useRequest(KEY, loadStores, {isPublic: true, freshFor: FRESH_FOR});

/** The same list, for code outside of components. */
export const readStores = () => readPublicRequest(KEY, loadStores);

/**
 * For the cart and the checkout, which read the list from the Redux store (`getStoresInfoState`). A cached list is put
 * there too: a restart of the app replaces the store, but not the cache.
 */
export const prefetchStores = () =>
  readStores().then(
    stores => void store.dispatch(getStoresSuccess(stores)),
    error => logFailure('The stores could not be read', error),
  );
