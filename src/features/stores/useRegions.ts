/*
 * Offers one list of regions in two ways, to components through a hook and to other code through a
 * plain function; both pass the same key and the same loader.
 */
import {readPublicRequest} from '@/features/requests/readPublicRequest';
import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Region} from '@/models/stores';

const KEY = ['regions'];

async function loadRegions() {
  const {data} = await orvikAxiosInstance.get<{regions: Region[]}>('cms/regions');
  return data.regions;
}

/** Romania's counties. */
export const useRegions = () => useRequest(KEY, loadRegions, {isPublic: true});

/** The same list, for code outside of components. */
export const readRegions = () => readPublicRequest(KEY, loadRegions);
