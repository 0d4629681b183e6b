/*
 * Sends the reorder request through changeCart and reports whether it may be started. A successful
 * request blocks further ones for as long as the component stays mounted, since isDone is never
 * set back. Comparing the cart before and after lets findAnswer judge whether products arrived.
 */
import {useState} from 'react';

import {showRefusal} from '@/features/cart/changes/itemChange';
import {readLatestCart} from '@/features/cart/model/readLatestCart';
import {useLoadedCart} from '@/features/cart/useLoadedCart';
import {allOrdersKey} from '@/features/orders/orderRequests';
import {useChange} from '@/features/requests/useChange';
import {whileLoading} from '@/features/requests/whileLoading';
import {Services} from '@/gateway/services/Services';
import type {Order} from '@/models/orders';
import {openCart} from '@/navigation/navigate';
import {useAppNavigation} from '@/navigation/routeParams';
import {changeCart} from '@/state/cart/changeCart';

import {findReordered} from './findReordered';

/** Puts the products of an order into the cart, once for each visit of the order, and opens the cart. */
export function useReorder(order: Order) {
  const navigation = useAppNavigation();
  const [isDone, setIsDone] = useState(false);
  const {cart, isLoading, hasFailed} = useLoadedCart();
  const {send, isBusy} = useChange(
    () => changeCart(() => Services.myAccountService.myOrders.reorder({order_id: order.id})),
    {
      key: ['reorder', order.id],
      // The order may have changed since it was opened.
      refreshes: [allOrdersKey],
      onFailure: showRefusal,
      // A cart that is loading or has failed is passed as undefined, meaning unknown, whereas null
      // counts as an empty cart. With an unknown earlier cart, findReordered throws as soon as the
      // latest cart holds any pieces.
      findAnswer: async () =>
        findReordered(order, isLoading || hasFailed ? undefined : cart, await readLatestCart()),
      onDone: () => {
        setIsDone(true);
        // The request may finish after the user has moved on, and the cart shouldn't open over
        // another screen then.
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
