import {readPublicRequest} from '@/features/requests/readPublicRequest';
import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {City, Region} from '@/models/stores';

const keyOf = (region: Region | undefined) => ['cities', region?.id];

async function loadCities(region: Region) {
  const {data} = await orvikAxiosInstance.get<{cities: City[]}>(pathOf`cms/cities/${region.id}`);
  return data.cities.sort((one, other) => one.name.localeCompare(other.name));
}

/** The localities of a county, by name. */
export const useCities = (region: Region | undefined) =>
  useRequest(keyOf(region), () => loadCities(region!), {
    isEnabled: region !== undefined,
    isPublic: true,
    freshFor: Infinity,
  });

/** The same list, for code outside of components. */
export const readCities = (region: Region) => readPublicRequest(keyOf(region), () => loadCities(region));
