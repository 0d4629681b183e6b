import {readPublicRequest} from '@/features/requests/readPublicRequest';
import {useRequest} from '@/features/requests/useRequest';
import {requestRegions} from '@/state/stores/requests';

const KEY = ['regions'];

/** Romania's counties. */
export const useRegions = () => useRequest(KEY, requestRegions, {isPublic: true});

/** The same list, for code outside of components. */
export const readRegions = () => readPublicRequest(KEY, requestRegions);
