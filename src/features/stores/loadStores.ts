import {publicKey} from '@/features/requests/useRequestKey';
import {requestCache} from '@/features/requests/requestCache';
import type {Store} from '@/models/stores';
import {requestStores} from '@/state/stores/requests';

/** For code outside of components. Screens read the stores from the Redux store. */
export const loadStores = (): Promise<Store[]> =>
  requestCache.fetchQuery({queryKey: publicKey(['stores']), queryFn: requestStores});
