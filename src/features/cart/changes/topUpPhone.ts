import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {t} from '@/i18n';
import type {CartAnswer} from '@/models/cart';
import type {Id} from '@/models/common';
import {changeCart} from '@/state/cart/changeCart';

import {showRefusal} from './itemChange';

/** Sends a prepaid top-up to another phone number. Resolves with whether it succeeded. */
export async function changeTopUpPhone(itemId: Id, phoneNumber: string): Promise<boolean> {
  const body = {id: itemId, item_type: 'zivuzer', phone_number: phoneNumber};
  try {
    await changeCart(() => orvikAxiosInstance.patch<CartAnswer>('/checkout/cart/item', body));
    addMessage(t('basket:changePhoneNumberSuccess'), 'success');
    return true;
  } catch (error) {
    showRefusal(error);
    return false;
  }
}
