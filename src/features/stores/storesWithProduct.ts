import {Services} from '@/gateway/services/Services';
import type {StockStore} from '@/models/stores';

type AvailabilityAnswer = {product?: {stockInfo?: StockStore[]}};

/** The stores that hold a product, with the number of pieces. Null when the answer doesn't tell. */
export async function storesWithProduct(sku: string): Promise<StockStore[] | null> {
  const answer = await Services.reservationService.getStoresAvailability(sku);
  const body: AvailabilityAnswer & {data?: AvailabilityAnswer} = answer.data;
  return body.product?.stockInfo ?? body.data?.product?.stockInfo ?? null;
}
