/*
 * Connects a product page to the store: it registers the page as an observer, requests what is
 * missing and returns the entry with a function to reload it. Product and cross-sell tabs are
 * requested first, and reviews and questions once the product's id is known. After a failure
 * without an answer it waits for the gateway and then reloads by itself.
 */
import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {useSelector} from 'react-redux';

import {untilReachable} from '@/gateway/reachability';
import {addProductObserver, removeProductObserverStart} from '@/state/observers/actions';
import {
  getOtherProductsStart,
  getProductInfoStart,
  getProductQuestionsStart,
  getProductReviewsStart,
} from '@/state/product/actions';
import {
  getCrossSellTabsBySku,
  getProductInfoStateBySku,
  getProductQuestionsStateBySku,
  getProductReviewsStateBySku,
} from '@/state/selectors';
import {useAppDispatch, useAppStore} from '@/state/storeHooks';

/**
 * The product with its reviews and questions. The store keeps them until the product's last page unmounts. It loads one
 * product at a time, so a request that another page has cancelled is repeated when this one gets the focus.
 */
export function useProductEntry(productSKU: string) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isFocused = useIsFocused();
  const entry = useSelector(getProductInfoStateBySku(productSKU));

  // Each add is matched by one remove, on unmount or when the SKU changes. This effect stands
  // first, so the page is registered before it requests anything.
  useEffect(() => {
    dispatch(addProductObserver({productSKU}));
    return () => void dispatch(removeProductObserverStart({productSKU}));
  }, [dispatch, productSKU]);

  useEffect(() => {
    // Read at this moment and not subscribed to, so the effect runs on focus or a new SKU and not
    // after each change in the store.
    const state = store.getState();
    if (isFocused && !getProductInfoStateBySku(productSKU)(state)?.product) {
      dispatch(getProductInfoStart(productSKU));
    }
    if (isFocused && !getCrossSellTabsBySku(productSKU)(state)) {
      dispatch(getOtherProductsStart(productSKU));
    }
  }, [dispatch, store, isFocused, productSKU]);

  const productId = entry?.product?.id;
  // Runs again when productId appears; until then both requests are held back.
  useEffect(() => {
    const state = store.getState();
    if (isFocused && productId && !getProductReviewsStateBySku(productSKU)(state)) {
      dispatch(getProductReviewsStart({productId, productSKU}));
    }
    if (isFocused && productId && !getProductQuestionsStateBySku(productSKU)(state)) {
      dispatch(getProductQuestionsStart({productSKU}));
    }
  }, [dispatch, store, isFocused, productSKU, productId]);

  // Requests both again, even if the store already has them.
  const reload = () => {
    dispatch(getProductInfoStart(productSKU));
    dispatch(getOtherProductsStart(productSKU));
  };

  const hasNoAnswer = entry?.failure === 'noAnswer';
  // Sees the latest reload without being a dependency. As a dependency, reload would restart the
  // wait on each render, because it is a new function each time.
  const reloadWhenReachable = useEffectEvent(reload);
  useEffect(() => {
    if (hasNoAnswer && isFocused) {
      // The promise can't be cancelled, so the cleanup clears this flag and a late answer is
      // ignored once the page has lost focus.
      let isWaiting = true;
      void untilReachable(productSKU).then(() => isWaiting && reloadWhenReachable());
      return () => {
        isWaiting = false;
      };
    }
  }, [hasNoAnswer, isFocused, productSKU]);

  return {entry, reload};
}
