import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {CatalogCategory, ListingResponse} from '@/models/catalogue';

/** The first level of the catalogue. */
export async function requestCategoryTree(): Promise<CatalogCategory[]> {
  const {data} = await orvikAxiosInstance.get<CatalogCategory[]>('/catalog/category/tree');
  return data;
}

/** A category with its subcategories. */
export async function requestCategory(key: string): Promise<CatalogCategory> {
  const {data} = await orvikAxiosInstance.get<ListingResponse>(pathOf`/catalog/category/${key}`);
  if (!data.category) {
    throw new Error(`The answer holds no category for ${key}`);
  }
  return data.category;
}
