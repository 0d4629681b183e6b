import {Services} from '@/gateway/services/Services';
import type {StockStore} from '@/models/stores';

/** The stores that hold a product, with the number of pieces. Null when the answer doesn't tell. */
export async function storesWithProduct(sku: string): Promise<StockStore[] | null> {
  const {data} = await Services.reservationService.getStoresAvailability(sku);
  return data.product.stockInfo ?? null;
}
