import {Services} from '@/gateway/services/Services';
import type {StockStore} from '@/models/stores';

/** The stores that have a product, with their stock. Null if the response doesn't contain it. */
export async function storesWithProduct(sku: string): Promise<StockStore[] | null> {
  const {data} = await Services.reservationService.getStoresAvailability(sku);
  return data.product.stockInfo ?? null;
}
