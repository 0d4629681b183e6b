import {OWN_SELLER_ID} from '@/config/buildSettings';
import {isUnanswered} from '@/gateway/isUnanswered';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Cart, CartAnswer} from '@/models/cart';
import type {Num} from '@/models/common';
import {socialSdk} from '@/platform/socialSdk';
import {changeCart} from '@/state/cart/changeCart';

import {changeWholeCart} from './changeWholeCart';
import {showRefusal} from './itemChange';
import {currentCart} from '../model/currentCart';

/** Puts a donation to the foundation into the cart. */
export function addDonation(donation: Num, options: Cart['donation_options']): Promise<boolean> {
  const body = {donation, quantity: 1, seller_id: OWN_SELLER_ID, sku: options?.sku};
  return changeWholeCart(
    async () => {
      await changeCart(() => orvikAxiosInstance.post<CartAnswer>('/checkout/cart/item', body));
      socialSdk.logEvent('Donate', body);
    },
    error => {
      // The cart has been read again. If it has the donation, only the response was lost.
      if (!isUnanswered(error) || !currentCart()?.donation) {
        showRefusal(error);
      }
    },
  );
}
