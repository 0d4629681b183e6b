import {useRef, useState} from 'react';

import {showRefusal} from '@/features/cart/changes/itemChange';
import {currentCart} from '@/features/cart/model/currentCart';
import {allOrdersKey} from '@/features/orders/orderRequests';
import {useChange} from '@/features/requests/useChange';
import {whileLoading} from '@/features/requests/whileLoading';
import {Services} from '@/gateway/services/Services';
import type {Cart} from '@/models/cart';
import type {Id} from '@/models/common';
import {openCart} from '@/navigation/navigate';
import {useAppNavigation} from '@/navigation/routeParams';
import {changeCart} from '@/state/cart/changeCart';
import {readCart} from '@/state/cart/readCart';

const piecesIn = (cart: Cart | null | undefined): number =>
  [...Object.values(cart?.cart_items ?? {}), ...Object.values(cart?.bundle_items ?? {})].reduce(
    (sum, {quantity}) => sum + Number(quantity),
    0,
  );

/** The number of pieces in the customer's cart, which may not have been read yet. */
async function countPieces() {
  if (!currentCart()) {
    await readCart();
  }
  return piecesIn(currentCart());
}

/** Puts the products of an order into the cart, once for each visit of the order, and opens the cart. */
export function useReorder(orderId: Id) {
  const navigation = useAppNavigation();
  const [isDone, setIsDone] = useState(false);
  const piecesBefore = useRef(Infinity);
  const {send, isBusy} = useChange(
    async () => {
      piecesBefore.current = Infinity;
      await changeCart(async () => {
        // Counted here, because `changeCart` first waits for earlier changes of the cart.
        piecesBefore.current = await countPieces();
        return Services.myAccountService.myOrders.reorder({order_id: orderId});
      });
      return true;
    },
    {
      key: ['reorder', orderId],
      // The order may have changed since it was opened.
      refreshes: [allOrdersKey],
      onFailure: showRefusal,
      findAnswer: async () => {
        await readCart();
        return piecesIn(currentCart()) > piecesBefore.current || null;
      },
      onDone: () => {
        setIsDone(true);
        if (navigation.isFocused()) {
          openCart();
        }
      },
    },
  );
  return {
    canReorder: !isBusy && !isDone,
    reorder: () => void whileLoading(async () => void (await send())),
  };
}
