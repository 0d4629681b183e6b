import {readPublicRequest} from '@/features/requests/readPublicRequest';
import {useRequest} from '@/features/requests/useRequest';
import {requestStores} from '@/state/stores/requests';

const KEY = ['stores'];

/** The retailer's stores. Cart and checkout have them in the Redux store. */
export const useStores = () => useRequest(KEY, requestStores, {isPublic: true});

/** The same list, for code outside of components. */
export const readStores = () => readPublicRequest(KEY, requestStores);
