/*
 * Sends a gift card to the cart and opens the cart afterwards. The cart lines known beforehand and
 * a way to load the latest ones are passed along with a test that recognises the sent card among
 * them.
 */
import {showRefusal} from '@/features/cart/changes/itemChange';
import {readLatestCart} from '@/features/cart/model/readLatestCart';
import {useLoadedCart} from '@/features/cart/useLoadedCart';
import {addsTo} from '@/features/requests/addsTo';
import {holds} from '@/features/requests/holds';
import {useChange} from '@/features/requests/useChange';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Cart, CartAnswer, CartLine} from '@/models/cart';
import {openCart} from '@/navigation/navigate';
import {useAppNavigation} from '@/navigation/routeParams';
import {changeCart} from '@/state/cart/changeCart';

import type {GiftCardItem} from './giftCard';

/**
 * A missing cart and a cart without items both give an empty list.
 */
const linesIn = (cart: Cart | null) => Object.values(cart?.cart_items ?? {});
const loadLines = async () => linesIn(await readLatestCart());

/** The cart doesn't tell the names on the card. */
function isSent({additional_data}: CartLine, sent: GiftCardItem): boolean {
  const {value, to_email, message} = sent.additional_data.gift_card;
  return holds(additional_data?.gift_card ?? {}, {value, to_email, message});
}

/** Puts a gift card into the cart, and opens the cart. */
export function useAddGiftCard() {
  const navigation = useAppNavigation();
  const {cart, isLoading, hasFailed} = useLoadedCart();
  return useChange(
    (item: GiftCardItem) =>
      changeCart(() => orvikAxiosInstance.post<CartAnswer>('/checkout/cart/item', item)),
    {
      key: ['giftCard'],
      onFailure: showRefusal,
      ...addsTo(loadLines, isSent, isLoading || hasFailed ? undefined : linesIn(cart)),
      // The answer may come after the shopper has left the screen, and then the cart must not open
      // over another page.
      onDone: () => {
        if (navigation.isFocused()) {
          openCart();
        }
      },
    },
  );
}
