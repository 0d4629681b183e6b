import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {t} from '@/i18n';
import type {Cart, CartAnswer, CartLine} from '@/models/cart';
import type {Id} from '@/models/common';
import {changeCart} from '@/state/cart/changeCart';

import {showRefusal} from './itemChange';
import {currentCart} from '../model/currentCart';

const saveTopUpPhone = (itemId: Id, phoneNumber: string) =>
  changeCart(() =>
    orvikAxiosInstance.patch<CartAnswer>('/checkout/cart/item', {
      id: itemId,
      item_type: 'zivuzer',
      phone_number: phoneNumber,
    }),
  );

/** Sends a prepaid top-up to another phone number. Resolves with whether it succeeded. */
export async function changeTopUpPhone(itemId: Id, phoneNumber: string): Promise<boolean> {
  try {
    await saveTopUpPhone(itemId, phoneNumber);
    addMessage(t('basket:changePhoneNumberSuccess'), 'success');
    return true;
  } catch (error) {
    showRefusal(error);
    return false;
  }
}

/**
 * The backend identifies a deleted line by its sku, which top-ups of one operator share, so it may have deleted another
 * one than `deleted`. If both are worth the same, the remaining one gets the other's phone number.
 */
export async function correctDeletedTopUp(
  deleted: Partial<Pick<CartLine, 'sku' | 'selling_price' | 'additional_data'>> & {id?: Id},
  before: Cart | null,
) {
  const left: Id[] = Object.values(currentCart()?.cart_items ?? {}).map(({id}) => id);
  const gone = Object.values(before?.cart_items ?? {}).find(
    ({id, sku}) => sku === deleted.sku && !left.includes(id),
  );
  const lost = gone?.additional_data?.zivuzer;
  if (!lost || deleted.id === undefined || !left.includes(deleted.id)) {
    return;
  }
  const pressed = deleted.additional_data?.zivuzer;
  // An operator's top-ups of all values may have the same name.
  const isWorthTheSame =
    gone.selling_price === deleted.selling_price &&
    lost.name === pressed?.name &&
    lost.category_type === pressed.category_type;
  const isCorrected =
    isWorthTheSame &&
    lost.phone_number &&
    (await saveTopUpPhone(deleted.id, lost.phone_number).then(
      () => true,
      () => false,
    ));
  if (!isCorrected) {
    const target = lost.phone_number ? ` pentru ${lost.phone_number}` : '';
    addMessage(
      `Magazinul a sters alta reincarcare a aceluiasi operator: ${lost.name}${target}. Verifica ce a ramas in cos.`,
      'info',
    );
  }
}
