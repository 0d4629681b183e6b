import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CatalogCategory, ListingResponse} from '@/models/catalogue';
import type {Id} from '@/models/common';

/** Also tells whether the gateway lets this device in, without touching the store. */
export const retrieveCategories = () => orvikAxiosInstance.get<CatalogCategory[]>('/catalog/category/tree');

export const retrieveSubCategories = (key: Id) =>
  orvikAxiosInstance.get<ListingResponse & {category: CatalogCategory}>(
    `/catalog/category/${encodeURIComponent(key)}`,
  );
