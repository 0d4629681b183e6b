import {showRefusal} from '@/features/cart/changes/itemChange';
import {currentCart} from '@/features/cart/model/currentCart';
import {useChange} from '@/features/requests/useChange';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CartAnswer} from '@/models/cart';
import {openCart} from '@/navigation/navigate';
import {useAppNavigation} from '@/navigation/routeParams';
import {changeCart} from '@/state/cart/changeCart';
import {readCart} from '@/state/cart/readCart';

import type {GiftCardItem} from './giftCard';

/** Whether the cart contains this gift card. A cart holds one at most. */
function isInCart({additional_data: {gift_card: added}}: GiftCardItem): boolean {
  const lines = Object.values(currentCart()?.cart_items ?? {});
  return lines.some(({additional_data}) => {
    const held = additional_data?.gift_card;
    return held?.to_email === added.to_email && Number(held.value) === added.value;
  });
}

/** Puts a gift card into the cart, and opens the cart. */
export function useAddGiftCard() {
  const navigation = useAppNavigation();
  return useChange(
    (item: GiftCardItem) =>
      changeCart(() => orvikAxiosInstance.post<CartAnswer>('/checkout/cart/item', item)),
    {
      onFailure: showRefusal,
      findAnswer: async item => {
        await readCart();
        return isInCart(item) ? {} : null;
      },
      onDone: () => {
        if (navigation.isFocused()) {
          openCart();
        }
      },
    },
  );
}
