/*
 * Computes the compared products after an addition or a removal and writes the new list to the
 * device, without changing the list passed in.
 */
import type {CompareEntry} from '@/models/catalogue';

import {storeOnDevice} from '../storeOnDevice';

/**
 * `loadLocalData` reads this key at start-up, so both must change together.
 */
const STORAGE_KEY = 'compare';

export function addToCompareList(list: CompareEntry[], product: CompareEntry): CompareEntry[] {
  if (list.some(({sku}) => sku === product.sku)) {
    // A product already listed gives back the same array, and nothing is stored.
    return list;
  }
  const products = [...list, product];
  storeOnDevice(STORAGE_KEY, products);
  return products;
}

export function deleteCompareProduct(list: CompareEntry[], sku: string): CompareEntry[] {
  const products = list.filter(product => product.sku !== sku);
  storeOnDevice(STORAGE_KEY, products);
  return products;
}
