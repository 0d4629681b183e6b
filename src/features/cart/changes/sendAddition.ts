import {onlineManager} from '@tanstack/react-query';

import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {sendSurely} from '@/features/requests/sendSurely';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {t} from '@/i18n';
import type {CartAnswer} from '@/models/cart';
import {openCart} from '@/navigation/navigate';
import {changeCart, LateAnswerError} from '@/state/cart/changeCart';

import {showRefusal} from './itemChange';

/** `mayBeDone`: the response was lost, so it is unknown whether the product was added. */
export type FailedAddition = {error: unknown; mayBeDone: boolean};

export const sendAddition = (product: {
  sku: string;
  quantity: number;
  seller_id?: number;
}): Promise<{answer: CartAnswer} | FailedAddition> =>
  sendSurely(() => changeCart(() => orvikAxiosInstance.post<CartAnswer>('/checkout/cart/item', product)));

/**
 * Says why nothing was added or, if that is unknown, where to look before adding it once more. While the device is
 * offline, the app itself says so.
 */
export function showFailedAddition({error, mayBeDone}: FailedAddition) {
  if (!mayBeDone || error instanceof LateAnswerError) {
    showRefusal(error);
  } else if (onlineManager.isOnline()) {
    addMessage(
      'Nu am primit raspunsul magazinului. Verifica in cos ce s-a adaugat, inainte de a incerca din nou.',
      'info',
      t('misc:seeCart'),
      openCart,
    );
  }
}
