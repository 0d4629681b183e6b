import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {ComparedProduct} from '@/models/catalogue';
import {type CompareSection, ProductsCompareList} from '@/models/ProductsCompareList';

/** The products to compare, or one for which the backend chooses the others. */
export type Compared = {productSKU: string} | {skus: readonly string[]};

const pathTo = (compared: Compared) =>
  'productSKU' in compared
    ? pathOf`catalog/product/compare/${compared.productSKU}`
    : `catalog/product/compare/?${compared.skus.map(sku => pathOf`sku=${sku}`).join('&')}`;

export const sectionsOf = (products: readonly ComparedProduct[]): CompareSection[] =>
  new ProductsCompareList(products).getSections().sort((one, other) => one.order - other.order);

/** An answer without anything to compare counts as a failure. */
export async function loadComparison(compared: Compared): Promise<ComparedProduct[]> {
  const {data} = await orvikAxiosInstance.get<{products: ComparedProduct[]}>(pathTo(compared));
  if (sectionsOf(data.products).length === 0) {
    throw new Error('Nothing to compare');
  }
  return data.products;
}

/** Whether the products have different values for a label. A missing value counts as one. */
export const handleDifferentContent = (columns: CompareSection['attributes'], label: string) =>
  columns.some(column => column[label] !== columns[0][label]);
