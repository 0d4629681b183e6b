import {isFundVoucher} from '@/features/products/model/ServicesLinks';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {t} from '@/i18n';
import type {CartAnswer, CartLine, CartServiceOffer} from '@/models/cart';
import type {Id} from '@/models/common';
import {changeCart} from '@/state/cart/changeCart';

import {changeItem} from './itemChange';
import {type AfmVoucher, fundVoucherData} from '../addToCart/cartItem';

// A text that a function resolves with is a success message. `item` identifies what is blocked while the request is
// pending: the line's sku, or the id of its promo pack.

const ITEM = 'checkout/cart/item';

/** A service that a line gets. `productSku` is what is busy meanwhile. */
export type AddedService = {
  sku: string;
  parent_item_id: Id;
  seller_id: number;
  quantity: 1;
  productSku: Id;
};

/** Adds services to a line one by one, and stops at the first failure. */
export async function addProductService(services: AddedService[]): Promise<string | undefined> {
  let latest: CartAnswer | undefined;
  for (const service of services) {
    latest = await changeItem(service.productSku, () =>
      changeCart(() => orvikAxiosInstance.post<CartAnswer>(ITEM, service)),
    );
    if (!latest) {
      return undefined;
    }
  }
  return latest?.messages?.[0];
}

export async function deleteService(
  parentItemId: Id,
  sku: string,
  sellerId: number,
  item: Id,
): Promise<string | undefined> {
  const data = {parent_item_id: parentItemId, sku, seller_id: sellerId};
  const answer = await changeItem(item, () =>
    changeCart(() => orvikAxiosInstance.delete<CartAnswer>(ITEM, {data})),
  );
  return answer?.messages?.[0];
}

/** `quantity` is the current one. At 0 the service is removed. */
export async function changeQuantityService(
  parentItemId: Id,
  sku: string,
  sellerId: number,
  quantity: number,
  step: 1 | -1,
  item: Id,
): Promise<string | undefined> {
  const body = {parent_item_id: parentItemId, sku, seller_id: sellerId, quantity: quantity + step};
  const answer = await changeItem(item, () =>
    changeCart(() => orvikAxiosInstance.put<CartAnswer>(ITEM, body)),
  );
  return answer && t('basket:updatedCart');
}

/** The offer by which the environment fund pays a part of the line. */
export const fundVoucherOffer = (line: CartLine): CartServiceOffer | undefined =>
  line.add_to_cart_available_links?.buyback?.find(isFundVoucher);

/** Adds a voucher of the environment fund to a line. */
export async function handleAfmSubmit(voucher: AfmVoucher, line: CartLine): Promise<boolean> {
  const body = {
    additional_data: fundVoucherData(voucher),
    parent_item_id: line.id,
    parent_item_sku: line.sku,
    quantity: 1,
    seller_id: line.seller_id,
    sku: fundVoucherOffer(line)?.sku,
  };
  const answer = await changeItem(line.sku, () =>
    changeCart(() => orvikAxiosInstance.post<CartAnswer>(ITEM, body)),
  );
  return answer !== undefined;
}
