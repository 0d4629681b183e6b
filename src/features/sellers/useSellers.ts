import {useRequest} from '@/features/requests/useRequest';
import {Services} from '@/gateway/services/Services';

const FRESH_FOR = 5 * 60_000; // ms

/** The records of the sellers with these ids. Without ids nothing is requested. */
export const useSellers = (ids: number[]) =>
  useRequest(
    ['sellers', ...ids],
    async () => (await Services.vendorsService.getVendorsInfo(ids)).data.sellers,
    {isPublic: true, isEnabled: ids.length > 0, freshFor: FRESH_FOR},
  );
