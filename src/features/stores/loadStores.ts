import {publicKey} from '@/features/requests/useRequestKey';
import {requestCache} from '@/features/requests/requestCache';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Store} from '@/models/stores';

/** For code outside of components. Screens read the stores from the Redux store. */
export const loadStores = (): Promise<Store[]> =>
  requestCache.fetchQuery({
    queryKey: publicKey(['stores']),
    queryFn: async () => (await orvikAxiosInstance.get<{stores?: Store[]}>('cms/stores')).data.stores ?? [],
  });
