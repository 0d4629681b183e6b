/*
 * Reads the counties and the stores. Both functions unwrap the list from the response and pass
 * errors on to the sagas, which log them.
 */
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Region, Store} from '@/models/stores';

/** Romania's counties. */
export async function requestRegions(): Promise<Region[]> {
  const {data} = await orvikAxiosInstance.get<{regions: Region[]}>('cms/regions');
  return data.regions;
}

/** The retailer's stores. */
export async function requestStores(): Promise<Store[]> {
  const {data} = await orvikAxiosInstance.get<{stores: Store[]}>('cms/stores');
  return data.stores;
}
