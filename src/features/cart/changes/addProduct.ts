import {Services} from '@/gateway/services/Services';
import type {CartAnswer} from '@/models/cart';
import type {Num} from '@/models/common';
import {socialSdk} from '@/platform/socialSdk';
import {eventParams} from '@/tracking/eventParams';
import {socialProductEvent} from '@/tracking/socialProductEvent';
import {trackProductAddToCart} from '@/tracking/tracking';

import {sendAddition, showFailedAddition} from './sendAddition';

/** A product, an open-box unit or a gift card, with the extra fields of its kind. */
export type AddedProduct = {sku: string; seller_id: number; quantity: number; [member: string]: unknown};

/** What analytics is told of an addition. */
export type AdditionReport = {
  place: {location: string; contentGroup: string};
  productName?: string;
  /** Requested when it is missing. */
  sellerName?: string;
  /** Reports the addition to the social network too, with the price that the customer was shown. */
  price?: Num;
};

/**
 * Adds a product to the cart. On failure it shows the reason and resolves with undefined. If no seller is named, the shop
 * chooses one.
 */
export async function addProduct(
  product: AddedProduct | {sku: string; quantity: number},
  report?: AdditionReport,
): Promise<CartAnswer | undefined> {
  const outcome = await sendAddition(product);
  if (!('answer' in outcome)) {
    showFailedAddition(outcome);
    return undefined;
  }
  if (report && 'seller_id' in product) {
    reportAddition(outcome.answer, product, report).catch(() => undefined);
  }
  return outcome.answer;
}

async function reportAddition(
  {cart}: CartAnswer,
  product: AddedProduct,
  {place, productName, sellerName, price}: AdditionReport,
) {
  if (price !== undefined) {
    socialSdk.logEvent('AddedToCart', socialProductEvent(product.sku, price));
  }
  // Without the name the addition is reported all the same.
  const readSellerName = () =>
    Services.vendorsService.getVendorInfoById(product.seller_id).then(
      ({data}) => data.seller?.name,
      () => undefined,
    );
  trackProductAddToCart(
    {
      cart,
      payload: {...product, seller_name: sellerName ?? (await readSellerName()), productName},
      meta: {actionQuantity: 1},
    },
    eventParams(place.location, place.contentGroup),
  );
}
